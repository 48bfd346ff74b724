import type { Edges } from './models';

type Written = string | number | null | undefined;
type LineItem = { id: string; product?: { privateMetafield?: { value?: string } | null } | null };

const leadingNumber = (value: Written) => Number.parseFloat(String(value || 0));
const leadingNumberOrNull = (value: Written) => (value ? leadingNumber(value) : null);

/** Parses the JSON text that contains a product's packaging data and article codes. */
export class ShopifyProductExtrasMapper {
  mapSingle(text?: string | null) {
    const extras: Record<string, string | undefined> = JSON.parse(text || '{}');
    return {
      units: leadingNumberOrNull(extras.units),
      unitType: extras.unitType,
      packagingHeight: leadingNumber(extras.packagingHeight),
      packagingLength: leadingNumber(extras.packagingLength),
      packagingWidth: leadingNumber(extras.packagingWidth),
      packagingWeight: leadingNumber(extras.packagingWeight),
      unitHeight: leadingNumber(extras.unitHeight),
      unitLength: leadingNumber(extras.unitLength),
      unitWidth: leadingNumber(extras.unitWidth),
      unitNetContent: leadingNumberOrNull(extras.unitNetContent),
      unitNetContentUnit: extras.unitNetContentUnit,
      providerSku: extras.providerSku,
      skuCode: extras.skuCode,
    };
  }

  buildOne(text?: string | null) {
    return this.mapSingle(text);
  }

  /**
   * Returns an object with the packaging data and article codes of an order's products. The keys are the ids of the order's
   * lines.
   */
  build({ order }: { order: { lineItems: Edges<LineItem> } }) {
    return Object.fromEntries(
      order.lineItems.edges.map(({ node }) => [
        node.id,
        this.mapSingle(node.product?.privateMetafield?.value),
      ]),
    );
  }
}
