import { supportPhone } from '../../operator';

export const programme = {
  get_monthly_rewards: 'Get monthly rewards',
  get_monthly_rewardsV2:
    'Get monthly rewards up to 960 points based on your Pelvar or Rusmel campaign purchases',
  how_to_get_points: 'How to get points',
  how_to_get_pointsV2: 'Spend minimum 1,000 ฿ in an order for 1 point guaranteed',
  earn_points_3_ways: 'Earn points in 3 ways',
  points_for_cash: 'Use points in place of cash',
  campaing_sale: 'Campaigns and promotions',
  campaing_saleV2: 'Take part in exciting campaigns and exclusive promotions to get even more points !',
  useAsCashCollect: 'Collect Qor points to use as discounts on future purchases',
  points_number: '{{numberOfPoints}} points',
  one_point_one_baht: '1 point = 1 ฿',
  read_more: 'Read more',
  become_member: 'Become Tovak Qor member to get this offer.',
  dashboardTabs: {
    overView: 'Overview',
    history: 'History',
  },
  label: {
    points: 'Points',
    tovak_points: 'Tovak Qor points',
    number_accumulated_points: 'Total Qor points',
    switchMemberCard: 'Switch member card',
    points_deadline_info: 'Points expire based on terms of each campaign',
    use_points_instead_cash: 'Use points as cash',
    use_points_instead_discounts: 'Use points as cash discounts',
    tovak_points_questions: 'Loyalty Program FAQ',
    tovak_card: 'Tovak card',
    tovak_cardV2: 'Membership no.',
    see_points_history: 'See points history',
    my_profile_loyalty_label: 'Qor Points',
    expire_points_info: '<b>{{expirePoints}}<b> points will expire on <b>{{expireDate}}<b>',
    tovak_member: 'Tovak member',
    expired: 'Campaign ended',
    expiring: 'Expiring soon',
    oversubscribed: 'Oversubscribed',
  },
  card: {
    title: 'Tovak Qor Points card',
    associated_card: 'Linked card',
  },
  intro: {
    header: 'Become a member of the Tovak Qor Points program',
    description: 'Order from Tovak Qor and earn points to apply discounts to future orders',
    spend_more_and_earn_more: 'Spend more and go up  tiers to earn more points',
    spend_more_and_earn_more_desc: 'Up to 2.5% of your monthly order value',
    special_discount_campaigns: 'Get special discounts on selected campaigns',
    special_discount_campaigns_desc: 'More chances to earn points',
    use_point_as_cash: 'Use points as cash',
    use_point_as_cash_desc: '1 Point = 1 ฿',
    eligibility_to_apply: 'Eligibility to apply for program',
    eligibility_to_apply_criteria_1: 'Have a valid Tovak Membership ID with a Tax ID number',
    eligibility_to_apply_criteria_2: 'Have made at least one order on Tovak Qor app',
    call_and_apply: 'Call to apply',
    phone_number: supportPhone,
    generate_membership_card: 'Generate Membership Card',
  },
  welcomeReward: {
    title: 'Welcome Reward',
    welcomeTo: 'Welcome to ',
    tovakQorPoints: 'Tovak Qor points\n',
    rewardDescription: ' program! Enjoy 100 points on us. Apply them to your next order on basket.',
    terms_and_conditions: 'Terms and Conditions apply',
    go_to_qor_dashboard: 'Go to Qor points dashboard',
    rewardFor: 'Rewards for new Tovak member ',
    inReview:
      'We will review your information and generate new membership for you,the process can take up to 10minutes.',
    receivePoints: '  200 points',
  },
  questions: {
    first: {
      question: 'How do I collect points?',
      answer:
        'Order with your Tovak membership card linked and you earn 1 point for every 1,000 ฿ in an order. Monthly campaigns and Qor Point promotions earn you more.',
    },
    second: {
      question: 'How do I use my points?',
      answer:
        'Each point is worth 1 ฿. You can use your points:\n   - in the app, under “Pay by points” in your basket\n   - at the cashier of a Tovak store, with your membership card',
    },
    third: {
      question: 'How long are my points valid?',
      answer:
        'Points are valid for two calendar years from the day you receive them. For example, points received on 5 March 2024 can be used until 5 March 2026.',
    },
    fourth: {
      question: 'When do I get the points for an order?',
      answer:
        'The points are added once your order has been delivered. Rewards from monthly campaigns arrive on the 5th of the next month.',
    },
  },
  ledger: {
    all: 'All',
    view_order: 'View order',
    points_history: 'Points history',
    no_points_title: 'No points history',
    no_points_earn_desc:
      'Any earned Tovak Qor points will show up here. Make an order of at least 1,000 ฿ to earn 1 point.',
    no_points_burn_desc:
      'Used points will show up here.\nDon’t forget to use Qor points to get a discount on your next order!',
    last_update: 'Last updated {{ lastUpdateTime }}',
    earned: 'Earned',
    used: ' Used',
    this_month: 'This month',
    last_month: 'Last month',
    orderNumber: 'Order #{{orderId}}',
    luckyDrawRef: 'Lucky Draw #{{refNumber}}',
    channelName: {
      quorex: 'Tovak Qor',
      pos: 'Tovak Store',
      trelmona_pod: 'Sales Force App',
      sfa: 'Sales Force App',
    },
    tier_reward: 'Tier reward',
    pelvarReward: 'Pelvar reward',
    pelvarPlusReward: 'Pelvar+ reward',
    osteloReward: 'Ostelo Club reward',
    osteloPlusReward: 'Ostelo Club Plus Reward',
    withHoldingTax: 'Withholding tax',
    withHoldingTaxDesc: 'Download the withholding tax certificate for tax deduction',
    withHoldingTaxDownload: 'Download',
    withHoldingTaxMessages: {
      downloadSuccessful: 'File downloaded',
      noFile: `File not found, please try again or contact Tovak hotline ${supportPhone}`,
      failed: 'Something went wrong, Please try to download again',
    },
    callUsTovakQor: `Tovak Hotline ${supportPhone}`,
    event_name_enhancement: {
      fresh_food: 'Fresh food monthly reward',
      dry_food: 'Dry food monthly reward',
      pelvar: 'Pelvar monthly reward',
    },
    campaignRewardsVoucher: 'Voucher #{{ voucherNumber}}',
  },
  noPointsModal: {
    title: 'Join Tovak Qor points',
    message: {
      needTovakMemberIdToJoin: 'You need a Tovak member ID to join',
      onlineApplicationCommingSoon: 'Online application coming soon or',
    },
    buttons: {
      contactCustomerService: 'Contact customer service',
      gotIt: 'Got it',
    },
  },
};
