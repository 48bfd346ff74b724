import { pick } from '../../pick';
import type { ConfigurableContextContract } from '../contracts';
import type { ConfigurableContextModel } from '../models';

export const TARGET_FIELDS = [
  'targetType',
  'collectionId',
  'categoryId',
  'collectionName',
  'externalPageUrl',
  'pageHandle',
  'productId',
  'categoryHandle',
] as const;

export class ConfigurableContextMapper {
  buildConfigurableContextModelFromContract(target: ConfigurableContextContract): ConfigurableContextModel {
    return pick(target, TARGET_FIELDS);
  }
}

/** Returns an object with the converted `target`, or an empty object if there is no target. Spread the result into an item. */
export const optionalTarget = (target: ConfigurableContextContract | null | undefined) =>
  target ? { target: new ConfigurableContextMapper().buildConfigurableContextModelFromContract(target) } : {};
