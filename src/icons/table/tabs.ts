/*
 * Builds the icons of the tab bars. Two of them are drawings that also name an image for each of
 * the two tab colours. The others are pictures, where the selected and the unselected form are
 * separate constants, so the tab bar has to switch the component and not the colour.
 */
import { colors } from '@/design/tokens/colors';
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/tabs.generated';

/**
 * Not exported, because every export of this file also ends up in `iconComponents` as if it were
 * an icon.
 */
const focused = colors.tds_global_color_red_60;
const unfocused = colors.tds_global_color_black_10;

/**
 * The two colours are the keys of `pictures`, so the tab bar must pass exactly these token values
 * to match an image. The default, `unfocused`, has an entry as well. Another colour, such as a
 * different shade of red, has none.
 */
export const TabBarTovproFilledIcon = vector({
  drawing: art.shopping,
  width: 24,
  height: 24,
  color: unfocused,
  pictures: { [focused]: 'tovakQorFilledRed', [unfocused]: 'tovakQorFilledBlack' },
});
export const HeartFilledIconV2 = vector({
  drawing: art.favourites,
  size: 24,
  color: unfocused,
  pictures: { [focused]: 'heartFilledRed', [unfocused]: 'heartFilledBlack' },
});

export const BasketFilledIcon = picture({ image: 'basketFilled', width: 24, height: 24 });
export const BasketFilledSelectedIcon = picture({ image: 'basketFilledSelected', size: 24 });
export const FileFilledIcon = picture({ image: 'fileFilled', size: 24 });
export const FileFilledSelectedIcon = picture({ image: 'fileFilledSelected', size: 24 });
export const PersonFilledIcon = picture({ image: 'personFilled', size: 24 });
export const PersonFilledSelectedIcon = picture({ image: 'personFilledSelected', width: 24, height: 24 });
export const VorovIrarFilledIcon = picture({ image: 'vorovIrarFilled', width: 24, height: 24 });
export const VorovIrarFilledSelectedIcon = picture({
  image: 'vorovIrarFilledSelected',
  width: 24,
  height: 24,
});
/**
 * The English and the Thai form are separate images, and nothing here chooses between them by
 * language.
 */
export const VorovIrarNewEng = picture({ image: 'vorovIrarNewEng', width: 24, height: 24 });
export const VorovIrarNewThai = picture({ image: 'vorovIrarNewThai', width: 24, height: 24 });
export const ExpressBackIcon = picture({ image: 'expressBackIcon', width: 24, height: 24 });
export const ExpressBasketActive = picture({ image: 'expressBasketActive', width: 24, height: 24 });
export const ExpressBasketInactive = picture({ image: 'expressBasketInactive', width: 24, height: 24 });
export const ExpressTabIconActive = picture({ image: 'expressIconActive', width: 24, height: 24 });
export const ExpressTabIconInactive = picture({ image: 'expressIconInactive', width: 24, height: 24 });
