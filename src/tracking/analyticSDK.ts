import { ANALYTICS_HOST } from '@/configuration/environment';
import { batchAddress } from '@/platform/analytics/batchAddress';
import type { AnalyticsClient } from '@/platform/analytics/types';
import { transmit } from '@/platform/network/transmit';
import { segmentClient, writeKey } from './segmentClient';
import type { EventProperties } from './types';

export const SEGMENT_BATCH_ANALYTIC_URL = batchAddress(ANALYTICS_HOST);

type BatchMessage = { type: 'track'; event: string; userId: string; properties: EventProperties };

export async function bulkTrackAnalyticEvent({
  batch,
  write,
}: {
  batch: BatchMessage[];
  write: string;
}): Promise<unknown> {
  const reply = await transmit(SEGMENT_BATCH_ANALYTIC_URL, {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain', Authorization: `Basic ${btoa(`${write}:`)}` },
    body: JSON.stringify({ batch, writeKey: write }),
  });
  return reply.json();
}

export class AnalyticSDK {
  readonly analytic: AnalyticsClient;
  readonly writeKey: string;

  constructor(settings: { segmentObject: AnalyticsClient; writeKey: string }) {
    this.analytic = settings.segmentObject;
    this.writeKey = settings.writeKey;
  }

  async track(event: string, properties?: EventProperties) {
    await this.analytic.track(event, properties);
  }

  /**
   * Sends all items immediately in one request, without the queue of the analytics client. Errors are ignored, so a failed
   * batch is lost.
   */
  async trackBulkEvent(event: string, userId: string, items: readonly EventProperties[]) {
    const batch = items.map(
      (item): BatchMessage => ({ type: 'track', event, userId, properties: { ...item } }),
    );
    await bulkTrackAnalyticEvent({ batch, write: this.writeKey }).catch(() => undefined);
  }
}

export const analyticSDK = new AnalyticSDK({ segmentObject: segmentClient, writeKey });
