import type { Names } from '../../data/catalogue/types';
import { type ShortcutPicture, shortcutUrl } from '../../pictures/shortcuts';
import { COLLECTION_ID_PREFIX, collectionNamed, type Reader } from './sections';

type Shortcut = {
  slug: string;
  title: Names;
  picture: ShortcutPicture;
  collection?: string;
  page?: string;
  layout?: string;
};

export const FRESH_PAGE_HANDLE = 'fresh-products-at-tovak';
const FIRST_ID = 9001;

/**
 * The shortcuts that the app shows among the categories. The app recognises most of them by a word in their `slug` or `page`.
 */
const shortcuts: Shortcut[] = [
  {
    slug: 'weekly-deals',
    title: { en: 'Weekly deals', th: 'ดีลเด็ด' },
    picture: 'deals',
    collection: 'weekly-deals',
  },
  {
    slug: 'for-your-business',
    title: { en: 'Your business', th: 'ธุรกิจของคุณ' },
    picture: 'business',
    page: 'for-your-business',
  },
  {
    slug: 'fresh-market',
    title: { en: 'Fresh market', th: 'ตลาดสด' },
    picture: 'market',
    page: FRESH_PAGE_HANDLE,
  },
  {
    slug: 'extra-points',
    title: { en: 'Extra points', th: 'พอยท์พิเศษ' },
    picture: 'points',
    page: 'loyalty',
  },
  { slug: 'lucky-draw', title: { en: 'Lucky draw', th: 'ลุ้นโชค' }, picture: 'gift' },
  // The app shows its own picture for this shortcut. A tap opens the URL `app_tovak_mail_url` from `remoteValues.ts`.
  { slug: 'WEBVIEW_SLUG_TYPE', title: { en: 'Tovak Mail', th: 'โทวัก เมล' }, picture: 'deals' },
  // The app shows this shortcut only to franchise shops.
  {
    slug: 'suggested-list-webview',
    title: { en: 'My store', th: 'ร้านของฉัน' },
    picture: 'list',
    layout: 'hidden',
  },
  { slug: 'ovilo-lifestyle', title: { en: 'Ovilo', th: 'โอวิโล' }, picture: 'lifestyle' },
];

/** Top-level entries of the category tree that open something other than a category. */
export const shortcutNodes = ({ language, origin }: Reader) =>
  shortcuts.map(({ slug, title, picture, collection, page, layout = 'normal' }, index) => {
    const listed = collection ? collectionNamed(collection) : undefined;
    return {
      categoryId: COLLECTION_ID_PREFIX + (FIRST_ID + index),
      slug,
      title: title[language],
      imageUrl: shortcutUrl(picture, origin),
      color: '#FFFFFF',
      layout,
      position: 'outsideNoDropdown',
      menuGroup: 'category',
      isCollectionCategory: !!listed,
      referenceCollection: listed && { collectionId: listed.id, collectionName: listed.title[language] },
      isFlexiPage: !!page,
      flexiPageHandle: page,
      isSearchFilter: false,
      children: [],
    };
  });
