import { challenges } from './challenges';
import { programme } from './programme';
import { promotions } from './promotions';
import { rewards } from './rewards';
import { signUp } from './signUp';
import { signUpDetails } from './signUpDetails';

export const loyalty = {
  ...programme,
  ...promotions,
  ...rewards,
  ...challenges,
  ...signUp,
  ...signUpDetails,
};
