import { pick } from '../../pick';
import { readEach } from '../../readEach';
import type * as contracts from '../contracts';
import type * as models from '../models';
import { TARGET_FIELDS } from './targets';

const LOYALTY_TARGET_FIELDS = [...TARGET_FIELDS, 'targetId'] as const;
const IMAGE_SIZES = ['large', 'medium', 'small', 'thumbnail'] as const;

export class BrandPromotionMapper {
  buildMultipleBrandPromotion(promotions: contracts.BrandPromotionContract[]) {
    return readEach(promotions, (promotion) => this.buildSingleBrandPromotion(promotion));
  }

  buildSingleBrandPromotion(promotion: contracts.BrandPromotionContract): models.BrandPromotionModel {
    return {
      ...pick(promotion, ['bgColor', 'brandName', 'endDate', 'logo']),
      logoFormat: this.buildLogoFormatFromContract(promotion.logoFormat),
      ...pick(promotion, ['points', 'shortDescription', 'startDate']),
      target: this.buildContextModelFromContract(promotion.target),
      ...pick(promotion, ['terms']),
    };
  }

  buildLogoFormatFromContract(format: contracts.ImageSizesContract): models.BrandPromotionLogoFormat {
    return pick(format, IMAGE_SIZES);
  }

  buildContextModelFromContract(target: contracts.LoyaltyTargetContract): models.BrandPromotionContextModel {
    return pick(target, LOYALTY_TARGET_FIELDS);
  }
}

export class HeaderMapper {
  buildHeader(header: contracts.HeaderContract): models.HeaderModel {
    return {
      banner: this.buildHeaderBannerContract(header.banner),
      ...pick(header, ['bannerRedirection', 'cart', 'loyaltyPoints', 'loyaltyPointsRedirection', 'search']),
    };
  }

  buildHeaderBannerContract(banner: contracts.HeaderBannerContract): models.HeaderBannerContextModel {
    return {
      imageFormat: this.buildHeaderBannerImageFormatContract(banner.imageFormat),
      ...pick(banner, ['imageUrl']),
      target: this.buildHeaderTargetContract(banner.target),
      ...pick(banner, ['title']),
    };
  }

  buildHeaderBannerImageFormatContract(format: contracts.ImageSizesContract): models.HeaderBannerImageFormat {
    return pick(format, IMAGE_SIZES);
  }

  buildHeaderTargetContract(target: contracts.LoyaltyTargetContract): models.HeaderTargetContextModel {
    return pick(target, LOYALTY_TARGET_FIELDS);
  }
}
