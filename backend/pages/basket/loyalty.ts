import type { PricedBasket } from '../../services/basket/prices';
import { presentBundle } from '../../services/promotions/bundles';
import type { Visit } from '../layout';
import { markup } from '../markup';
import { asks, tellsApp } from './buttons';

const ENDING_SOON_DAYS = 7;

const entry = (label: string, message: object, value = '') =>
  markup`<button class="entry" ${tellsApp(message)}><span>${label}</span><strong>${value} ›</strong></button>`;

function savings({ say, language }: Visit, { lines }: PricedBasket) {
  const records = lines.flatMap(({ bundle, product }) =>
    bundle ? [presentBundle(bundle, product, language)] : [],
  );
  const kx9Promotions = [...new Map(records.map((record) => [record.promoId, record])).values()];
  const message = {
    type: 'show_complex_promotion_details_modal',
    kx9Promotions,
    minimumDate: ENDING_SOON_DAYS,
  };
  return (
    records.length > 0 &&
    entry(say('Promotions applied', 'โปรโมชันที่ใช้'), message, String(kx9Promotions.length))
  );
}

/**
 * The section with promotions and points. The page shows only the names of the promotions, and the app shows their details.
 * `code` is the text in the field for reward codes. It stays there until a code is accepted.
 */
export function loyaltySection(visit: Visit, prices: PricedBasket, code = '') {
  const { say } = visit;
  const { promotionSuggestions, estimatedPointsDetails } = prices.earnings;
  const isMember = promotionSuggestions.length > 0;
  const offers = promotionSuggestions
    .flatMap(({ promotions }) => promotions)
    .filter(({ showOnBasket }) => showOnBasket);
  const saved = savings(visit, prices);
  if (!isMember) return saved && markup`<section>${saved}</section>`;
  return markup`<section><h2>${say('Promotions', 'โปรโมชัน')}</h2>${saved}
    ${offers.map((promotion) =>
      entry(
        say(promotion.campaignName, promotion.campaignNameTh),
        { type: 'show_qor_points_promotion_details_modal', promotion },
        `+${promotion.conditionDetail.rewardValue}`,
      ),
    )}
    ${entry(say('All points promotions', 'โปรโมชันพอยท์ทั้งหมด'), { type: 'go_to_qor_points_promotions_page' })}
    ${entry(say('Points to earn', 'พอยท์ที่จะได้รับ'), { type: 'show_qor_points_estimations_modal', estimatedPointsDetails }, String(prices.pointsEarned))}
    <div class="code">
      <input name="code" value="${code}" placeholder="${say('Enter code', 'กรอกโค้ด')}">
      <button ${asks({ redeem: true })}>${say('Redeem', 'ใช้โค้ด')}</button>
    </div>
    ${entry(say('How to get a code', 'วิธีรับโค้ด'), { type: 'show_how_to_get_ecode_modal' })}
  </section>`;
}
