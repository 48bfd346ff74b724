import { memory } from '../core/state';
import type { Request, Service } from '../core/types';
import { customers } from '../data/customers';
import { requireCustomer } from './auth';
import { cardsOf } from './membership';

const EXPIRING_SHARE = 0.1;

const state = memory(() => ({ points: { [customers[0].id]: 2480 } as Record<string, number> }));

export const pointsOfCustomer = (customerId: string) => state.points[customerId] ?? 0;

/** The last day of the month that lies `months` ahead. */
function endOfMonth(months: number) {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() + months + 1, 0)).toISOString().slice(0, 10);
}

function getPoints(_: object, request: Request) {
  const points = state.points[requireCustomer(request).id] ?? 0;
  const expiring = { points: Math.floor(points * EXPIRING_SHARE), expiryDate: endOfMonth(1) };
  return { points, expiringPoints: expiring.points > 0 ? [expiring] : [] };
}

function getUserCampaigns(
  { eligibility, registered }: { eligibility?: boolean; registered?: boolean },
  request: Request,
) {
  const isMember = cardsOf(requireCustomer(request)).length > 0;
  return [
    { campaignName: 'PELVAR_MONTHLY_2024', isRegistered: isMember },
    { campaignName: 'OSTELO_CLUB_MONTHLY_2024', isRegistered: false },
  ]
    .map((campaign) => ({ ...campaign, isEligible: isMember, campaignRegistrationLastDate: endOfMonth(2) }))
    .filter(({ isEligible }) => isEligible === (eligibility ?? isEligible))
    .filter(({ isRegistered }) => isRegistered === (registered ?? isRegistered));
}

export const loyalty: Service = {
  graphql: [
    {
      // The app asks the marketplace while its flag for the campaign service is off.
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type ExpiringPoints { points: Int!, expiryDate: String! }
        type PointsBalance { points: Int!, expiringPoints: [ExpiringPoints!]! }
        type UserCampaign {
          campaignName: String!, isEligible: Boolean!, isRegistered: Boolean!, campaignRegistrationLastDate: String
        }
        extend type Query {
          getPoints(accessToken: String!): PointsBalance
          getUserCampaigns(eligibility: Boolean, registered: Boolean): [UserCampaign!]
        }
      `,
      resolvers: { getPoints, getUserCampaigns },
    },
  ],
};
