import { findStoreArea } from '../../data/stores';
import type { Visit } from '../layout';
import { markup } from '../markup';
import { asks } from './buttons';

export type NewAddress = Record<'firstName' | 'lastName' | 'mobile' | 'address1', string>;

/** The delivery area that is chosen in the app. The app adds it to the page's URL. */
export const areaOf = ({ request: { url } }: Visit) =>
  findStoreArea(url.searchParams.get('zipcode') ?? '', url.searchParams.get('subdistrict') ?? '');

/** The form for a customer who has no address yet. */
export function newAddress(visit: Visit) {
  const { say, language } = visit;
  const area = areaOf(visit);
  const field = (name: keyof NewAddress, label: string, type = 'text') =>
    markup`<input name="${name}" type="${type}" placeholder="${label}" aria-label="${label}">`;
  return (
    area &&
    markup`<section class="new-address"><h2>${say('Where shall we deliver to?', 'จัดส่งไปที่ไหน')}</h2>
      ${field('firstName', say('First name', 'ชื่อ'))}
      ${field('lastName', say('Last name', 'นามสกุล'))}
      ${field('mobile', say('Phone number', 'เบอร์โทรศัพท์'), 'tel')}
      ${field('address1', say('House number and street', 'บ้านเลขที่และถนน'))}
      <p>${language === 'en' ? area.se : area.s} ${area.z}</p>
      <button ${asks({ isSaving: true })}>${say('Save address', 'บันทึกที่อยู่')}</button></section>`
  );
}
