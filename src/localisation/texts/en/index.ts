import { alcohol } from './alcohol';
import { alcoholProductInfo } from './alcoholProductInfo';
import { approvalCode } from './approvalCode';
import { banner } from './banner';
import { favourites } from './favourites';
import { flexiPage } from './flexiPage';
import { fresh } from './fresh';
import { fundova } from './fundova';
import { home } from './home';
import { hotdeals } from './hotdeals';
import { locationAutoSelection } from './locationAutoSelection';
import { onDemand } from './onDemand';
import { orderItemSections } from './orderItemSections';
import { orderStatusHeader } from './orderStatusHeader';
import { orderTimelineStatus } from './orderTimelineStatus';
import { partnerlogos } from './partnerlogos';
import { payNow } from './payNow';
import { points } from './points';
import { postPurchaseFeedback } from './postPurchaseFeedback';
import { product } from './product';
import { promotions } from './promotions';
import { refundStatus } from './refundStatus';
import { search } from './search';
import { suggestedList } from './suggestedList';
import { tmnSdkError } from './tmnSdkError';
import { trending } from './trending';
import { weightedFresh } from './weightedFresh';
export const en = {
  refundStatus,
  suggestedList,
  flexiPage,
  alcohol,
  locationAutoSelection,
  postPurchaseFeedback,
  payNow,
  approvalCode,
  tmnSdkError,
  alcoholProductInfo,
  weightedFresh,
  home,
  orderItemSections,
  orderStatusHeader,
  orderTimelineStatus,
  fundova,
  partnerlogos,
  banner,
  hotdeals,
  points,
  favourites,
  trending,
  promotions,
  onDemand,
  fresh,
  search,
  product,
};
