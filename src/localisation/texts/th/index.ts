import { account } from './account';
import { accountLinkage } from './accountLinkage';
import { accountUpdate } from './accountUpdate';
import { address } from './address';
import { alcohol } from './alcohol';
import { alcoholProductInfo } from './alcoholProductInfo';
import { approvalCode } from './approvalCode';
import { bankInfo } from './bankInfo';
import { banner } from './banner';
import { basket } from './basket';
import { business } from './business';
import { businessDetails } from './businessDetails';
import { category } from './category';
import { checkout } from './checkout';
import { confirmOTP } from './confirmOTP';
import { favourites } from './favourites';
import { feedback } from './feedback';
import { flexiPage } from './flexiPage';
import { fresh } from './fresh';
import { fundova } from './fundova';
import { globalTexts } from './global';
import { home } from './home';
import { hotdeals } from './hotdeals';
import { kycRegister } from './kycRegister';
import { language } from './language';
import { locationAutoSelection } from './locationAutoSelection';
import { login } from './login';
import { loyalty } from './loyalty';
import { maintenance } from './maintenance';
import { more } from './more';
import { multistore } from './multistore';
import { notification } from './notification';
import { onboarding } from './onboarding';
import { onDemand } from './onDemand';
import { order } from './order';
import { orderItemSections } from './orderItemSections';
import { orderStatusHeader } from './orderStatusHeader';
import { orderTimelineStatus } from './orderTimelineStatus';
import { partnerlogos } from './partnerlogos';
import { payNow } from './payNow';
import { points } from './points';
import { postPurchaseFeedback } from './postPurchaseFeedback';
import { privacy } from './privacy';
import { product } from './product';
import { promotions } from './promotions';
import { recommendations } from './recommendations';
import { refundOptions } from './refundOptions';
import { refundStatus } from './refundStatus';
import { resetPassword } from './resetPassword';
import { screens } from './screens';
import { search } from './search';
import { signUp } from './signUp';
import { stock } from './stock';
import { suggestedList } from './suggestedList';
import { TMIDGeneration } from './TMIDGeneration';
import { tab } from './tab';
import { tmnSdkError } from './tmnSdkError';
import { tovakClickOnboarding } from './tovakClickOnboarding';
import { tovakDigitalCard } from './tovakDigitalCard';
import { trending } from './trending';
import { truemoney } from './truemoney';
import { voucher } from './voucher';
import { webview } from './webview';
import { weightedFresh } from './weightedFresh';
export const th = {
  loyalty,
  TMIDGeneration,
  recommendations,
  stock,
  accountUpdate,
  notification,
  multistore,
  tovakClickOnboarding,
  onboarding,
  feedback,
  privacy,
  maintenance,
  voucher,
  confirmOTP,
  signUp,
  resetPassword,
  login,
  basket,
  order,
  businessDetails,
  language,
  more,
  checkout,
  category,
  business,
  truemoney,
  bankInfo,
  refundOptions,
  address,
  tovakDigitalCard,
  accountLinkage,
  kycRegister,
  account,
  tab,
  webview,
  global: globalTexts,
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
  screens,
  search,
  product,
};
