import type {
  ConfigurableContextContract,
  SingleBannerContract,
} from '@/clients/library/pageStructure/contracts';
import { pick } from '@/clients/library/pick';

export type BannerV2ContextModel = Omit<ConfigurableContextContract, 'categoryId'>;
export type BannerV2Model = { title: string; imageUrl: string; target: BannerV2ContextModel };

export class BannerMapper {
  buildMultipleV2Banners(banners: SingleBannerContract[]) {
    return banners.map((banner) => this.buildSingleV2Banner(banner));
  }

  buildSingleV2Banner(banner: SingleBannerContract): BannerV2Model {
    return {
      ...pick(banner, ['title', 'imageUrl']),
      target: this.buildContextModelFromContract(banner.target),
    };
  }

  /** A banner without a target gets an empty target, so a tap on it does nothing. */
  buildContextModelFromContract(target: SingleBannerContract['target']): BannerV2ContextModel {
    return pick(target ?? {}, [
      'targetType',
      'collectionId',
      'collectionName',
      'externalPageUrl',
      'pageHandle',
      'productId',
      'categoryHandle',
    ]);
  }
}
