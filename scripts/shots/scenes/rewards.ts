import { backend } from '@backend/index';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import { openMyRewards, scrollToRow, sendCode } from '../../../e2e/support/rewards';
import { followAsMember, given, never, open, type Scene, type Scenes, tap } from '../steps';

const member =
  (path: string, ...steps: (Scene | string)[]): Scene =>
  async (page) => {
    await followAsMember(page, path);
    for (const step of steps) await (typeof step === 'string' ? tap(page, step) : step(page));
  };

const DASHBOARD = '/loyalty-dashboard';
const CENTER = '/loyalty-reward-campaign';
const DRAWS = '/lucky-draw';
const TICKETS = 'lucky_draw_my_tickets_tab';
const code =
  (text: string): Scene =>
  (page) =>
    sendCode(page, text);
const guest = (path: string, on: string, fault: object) =>
  given(
    () => backend.fault({ on, ...fault }),
    (page) => open(page, path),
  );
const none = (field: string) => ({
  reply: { data: { [field]: { totalRecords: 0, records: 0, campaigns: [] } } },
});
const buyVoucher = ['deal_pantry', 'use_points', 'spend_points_confirm'];
const buyTicket = ['draw_oven', 'lucky_draw_cta', 'spend_points_confirm'];
const expired: Scene = (page) => page.getByRole('radio').last().click();

export const scenes: Scenes = {
  'reward-codes': {
    'a refused code': member(DASHBOARD, code('TAKEN'), (page) => page.mouse.wheel(0, 400)),
    activated: member(DASHBOARD, code('WELCOME100')),
    'activated, earlier form': given(
      () => changeRemoteValues({ reward_center_reward_activate_v2: false }),
      member(DASHBOARD, code('WELCOME100')),
    ),
    'my rewards': member(CENTER, openMyRewards),
    'activation sheet': member(CENTER, openMyRewards, 'activate_rewards'),
    'no rewards': (page) => open(page, CENTER).then(() => openMyRewards(page)),
  },
  vouchers: {
    deals: member(CENTER),
    'a deal': member(CENTER, 'deal_pantry'),
    'too few points': member(CENTER, (page) => scrollToRow(page, 'deal_oven'), 'deal_oven', 'use_points'),
    bought: member(CENTER, ...buyVoucher),
    enlarged: member(CENTER, ...buyVoucher, 'voucher_enlarge'),
    loading: guest(CENTER, 'fetchCampaignsClassifications', { until: never }),
    empty: guest(CENTER, 'fetchCampaignsClassifications', none('fetchCampaignsClassifications')),
    failed: guest(CENTER, 'fetchCampaignsClassifications', { status: 400 }),
  },
  'lucky-draws': {
    campaigns: member(DRAWS),
    'how to claim': member(DRAWS, 'how_to_claim'),
    'a draw': member(DRAWS, 'draw_oven'),
    joined: member(DRAWS, ...buyTicket),
    'no tickets': member(DRAWS, TICKETS),
    tickets: member(DRAWS, TICKETS, expired, 'tickets_casserole'),
    loading: guest(DRAWS, 'FetchLuckyDraws', { until: never }),
    empty: guest(DRAWS, 'FetchLuckyDraws', none('fetchLuckyDraws')),
    failed: guest(DRAWS, 'FetchLuckyDraws', { status: 400 }),
  },
};
