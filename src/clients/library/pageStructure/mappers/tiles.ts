import { pick } from '../../pick';
import { readEach } from '../../readEach';
import type * as contracts from '../contracts';
import type * as models from '../models';
import { optionalTarget } from './targets';

export class HotdealMapper {
  buildMultipleHotdeal(deals: contracts.HotdealContract[]) {
    return readEach(deals, (deal) => this.buildSingleHotdeal(deal));
  }

  buildSingleHotdeal(deal: contracts.HotdealContract): models.HotdealModel {
    return {
      ...pick(deal, [
        'name',
        'image',
        'chip',
        'header',
        'subtitle',
        'backgroundColour',
        'isDarkText',
        'promoLogoUrl',
      ]),
      target: this.buildContextModelFromContract(deal.target),
    };
  }

  buildContextModelFromContract(target: contracts.HotdealContextContract): models.HotdealContextModel {
    return pick(target, ['targetType', 'collectionId', 'collectionName', 'pageHandle']);
  }
}

export class MarketingCarouselMapper {
  buildMarketingCarousel(carousel: contracts.MarketingCarouselContract): models.MarketingCarouselModel {
    return {
      ...pick(carousel, ['name', 'title', 'type']),
      items: readEach(carousel.items, (item) => this.buildMarketingCarouselItemModelFromContract(item)),
    };
  }

  buildMarketingCarouselItemModelFromContract(
    item: contracts.MarketingCarouselItemContract,
  ): models.MarketingCarouselItemModel {
    return { ...pick(item, ['name', 'label', 'imageUrl']), ...optionalTarget(item.target) };
  }
}
