import { createQueue } from '@/core/createQueue';
import { keyValue } from '@/platform/keyValue';

const BLACK_LIST_ASYNC_STORAGE_KEY = '@@blackListAsyncStorageKey';

/** A sign-up banner that was closed while this card was the default. */
type Closure = { campaignName: string; tovakCardNumber: number };
type UserEntry = { userId: string; blacklist: Closure[] };

/** A read waits for the write before it, so that two quick closings both stay. */
const inTurn = createQueue();

async function getCurrentBlackListStorage(): Promise<UserEntry[]> {
  try {
    const stored: UserEntry[] = JSON.parse((await keyValue.getItem(BLACK_LIST_ASYNC_STORAGE_KEY)) || '[]');
    return stored.filter((entry) => Array.isArray(entry?.blacklist));
  } catch {
    return [];
  }
}

const closuresOf = (entries: UserEntry[], userId: string) =>
  entries.find((entry) => entry.userId === userId)?.blacklist ?? [];

const namesFor = (closures: Closure[], cardNumber: string) =>
  closures
    .filter((closure) => closure?.tovakCardNumber === Number(cardNumber))
    .map(({ campaignName }) => campaignName);

export const readClosedBanners = (userId: string, cardNumber: string) =>
  inTurn(async () => namesFor(closuresOf(await getCurrentBlackListStorage(), userId), cardNumber));

export const storeClosedBanner = (userId: string, cardNumber: string, campaignName: string) =>
  inTurn(async () => {
    const entries = await getCurrentBlackListStorage();
    const closures = closuresOf(entries, userId);
    if (namesFor(closures, cardNumber).includes(campaignName)) return;
    const own = { userId, blacklist: [...closures, { campaignName, tovakCardNumber: Number(cardNumber) }] };
    const others = entries.filter((entry) => entry.userId !== userId);
    await keyValue.setItem(BLACK_LIST_ASYNC_STORAGE_KEY, JSON.stringify([...others, own]));
  });
