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

/** To be spread into an item that need not lead anywhere. */
export const optionalTarget = (target: ConfigurableContextContract | null | undefined) =>
  target ? { target: new ConfigurableContextMapper().buildConfigurableContextModelFromContract(target) } : {};
