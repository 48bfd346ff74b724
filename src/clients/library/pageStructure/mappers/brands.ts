import { pick } from '../../pick';
import { readEach } from '../../readEach';
import type * as contracts from '../contracts';
import type * as models from '../models';
import { optionalTarget, TARGET_FIELDS } from './targets';

export class BrandMapper {
  buildBrand(brand: contracts.BrandContract): models.BrandModel {
    return pick(brand, ['brandLogoUrl', 'brandBackgroundHeaderUrl']);
  }
}

export class PartnerlogoMapper {
  buildPartnerLogoV2(section: contracts.PartnerlogoV2Contract): models.PartnerlogoV2Model {
    return {
      ...pick(section, ['target']),
      partnerLogos: this.buildMultiplePartnerlogo(section.partnerLogos),
    };
  }

  buildMultiplePartnerlogo(logos: contracts.PartnerlogoContract[]) {
    return readEach(logos, (logo) => this.buildSinglePartnerlogo(logo));
  }

  buildSinglePartnerlogo(logo: contracts.PartnerlogoContract): models.PartnerlogoModel {
    return { ...pick(logo, ['name', 'image']), target: this.buildContextModelFromContract(logo.target) };
  }

  buildContextModelFromContract(
    target: contracts.PartnerlogoContextContract,
  ): models.PartnerlogoContextModel {
    return pick(target, TARGET_FIELDS);
  }
}

export class BrandCategoryTreeMapper {
  buildMultipleBrandCategoryTree(categories: contracts.BrandCategoryTreeContract[]) {
    return readEach(categories, (category) => this.buildSingleBrandCategoryTree(category));
  }

  buildSingleBrandCategoryTree(category: contracts.BrandCategoryTreeContract): models.BrandCategoryTreeModel {
    return {
      ...pick(category, ['categoryTitle', 'analyticsName', 'logo']),
      brands: readEach(category.brands, (brand) => this.buildCategoryTreeBrandModelFromContract(brand)),
    };
  }

  buildCategoryTreeBrandModelFromContract(
    brand: contracts.CategoryTreeBrandContract,
  ): models.CategoryTreeBrandModel {
    return { ...pick(brand, ['title', 'logo']), ...optionalTarget(brand.target) };
  }
}
