/*
 * Hands out a tax certificate in two steps. A member asks for the document of a ledger entry and
 * gets a URL with a random signature, and the download route turns that signature back into the
 * entry and draws a PDF. The map of signatures is the only link between the steps.
 */
import { randomUUID } from 'node:crypto';
import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import type { Reply, Request, Service } from '../../core/types';
import { pdf } from '../../pictures/pdf';
import { type Entry, ledgerOf } from './ledger';
import { requireCard } from './members';

/** How long a tax certificate can be downloaded after the tax was withheld. */
const KEPT_MS = 150 * 24 * 60 * 60 * 1000;

const state = memory(() => ({ signed: new Map<string, Entry>() }));

function getTaxDocument({ ledgerId }: { ledgerId: string }, request: Request) {
  // Only the ledger of the member's own card is searched, so an id from another card ends in the
  // same 404 as an unknown one.
  const entry = ledgerOf(requireCard(request)).find(({ id }) => id === ledgerId);
  if (entry?.eventName !== 'DEDUCT_POINTS_FOR_TAX')
    throw new Refusal(404, 'No tax was withheld here', { code: 'NOT_FOUND' });
  if (Date.now() - Date.parse(entry.at) > KEPT_MS)
    throw new Refusal(404, 'The document is no longer kept', { code: 'DOCUMENT_NOT_FOUND' });
  const signature = randomUUID();
  // Each request adds a new signature, and earlier ones for the same entry keep working.
  state.signed.set(signature, entry);
  return {
    signedUrl: `${request.url.origin}/tax-documents/${signature}`,
    documentId: `WHT-${entry.at.slice(0, 7)}.pdf`,
  };
}

/** Anyone who has the signed URL may download the document. There is no other check. */
function download(_: Request, { signature = '' }: Record<string, string>): Reply {
  const entry = state.signed.get(signature);
  if (!entry) throw new Refusal(403, 'The address is not signed');
  // The withheld tax is booked as a negative entry, so the sign is turned: -30 points become "30
  // baht".
  const lines = [
    'Withholding tax certificate - a sample',
    `Date: ${entry.at.slice(0, 10)}`,
    `Tax withheld: ${-entry.points} baht`,
  ];
  return { status: 200, headers: { 'content-type': 'application/pdf' }, body: pdf(lines) };
}

export const taxDocuments: Service = {
  routes: [{ method: 'GET', path: '/tax-documents/:signature', answer: download }],
  graphql: [
    {
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type TaxDocument { signedUrl: String!, documentId: String! }
        extend type Query { getTaxDocument(ledgerId: String!): TaxDocument }
      `,
      resolvers: { getTaxDocument },
    },
  ],
};
