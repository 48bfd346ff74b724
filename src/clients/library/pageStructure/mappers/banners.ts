import { pick } from '../../pick';
import { readEach } from '../../readEach';
import type * as contracts from '../contracts';
import type * as models from '../models';
import { TARGET_FIELDS } from './targets';

export class TopbannerMapper {
  buildMultipleTopbanner(banners: contracts.TopbannerContract[]) {
    return readEach(banners, (banner) => this.buildSingleTopbanner(banner));
  }

  buildSingleTopbanner(banner: contracts.TopbannerContract): models.TopbannerModel {
    return {
      ...pick(banner, ['name']),
      target: this.buildContextModelFromContract(banner.target),
      format: this.buildFormatModelFromContract(banner.format),
    };
  }

  /** A banner without a target gets an empty target, so a tap on it does nothing. */
  buildContextModelFromContract(
    target: contracts.ConfigurableContextContract | null | undefined,
  ): models.TopBannerContextModel {
    return pick(target ?? {}, TARGET_FIELDS);
  }

  buildFormatModelFromContract(format: contracts.BannerFormatContract): models.TopBannerFormat {
    return pick(format, [
      'formatType',
      'header',
      'code',
      'backgroundColour',
      'isDarkText',
      'imageUrl',
      'subheader',
      'subtitle',
      'appImageUrl',
      'webImageUrl',
    ]);
  }
}

export class InbetweenbannerMapper {
  buildMultipleInbetweenbanner(banners: contracts.InbetweenbannerContract[]) {
    return readEach(banners, (banner) => this.buildSingleInbetweenbanner(banner));
  }

  buildSingleInbetweenbanner(banner: contracts.InbetweenbannerContract) {
    return new TopbannerMapper().buildSingleTopbanner(banner);
  }
}

export class SinglebannerMapper {
  buildSinglebanner(banner: contracts.SingleBannerContract): models.SingleBannerModel {
    return pick(banner, ['title', 'imageUrl', 'target', 'imageFormat']);
  }
}

export class BrandbannerMapper {
  buildBrandBanner(banner: contracts.BrandBannerContract): models.BrandBannerModel {
    return pick(banner, ['name', 'webImageUrl', 'appImageUrl']);
  }
}

export class PlaceholderMapper {
  buildPlaceholder(placeholder: contracts.PlaceholerContract): models.PlaceHolderModel {
    return pick(placeholder, ['type', 'extraData']);
  }
}
