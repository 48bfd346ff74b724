/*
 * Remembers which sign-up banners a customer has closed for each card. All customers share one
 * JSON text under a single storage key, so storing a banner means reading the whole list, changing
 * one entry and writing everything back. The two exported functions do this inside the shared
 * queue `inTurn`; the helpers do not queue by themselves and must only be called from there.
 */
import { createQueue } from '@/core/createQueue';
import { keyValue } from '@/platform/keyValue';

const BLACK_LIST_ASYNC_STORAGE_KEY = '@@blackListAsyncStorageKey';

/** A sign-up banner that the customer has closed, and their default card at that time. */
type Closure = { campaignName: string; tovakCardNumber: number };
type UserEntry = { userId: string; blacklist: Closure[] };

/** Runs reads and writes one after another, so that two banners closed at the same time are both stored. */
const inTurn = createQueue();

async function getCurrentBlackListStorage(): Promise<UserEntry[]> {
  try {
    // If nothing is stored yet, the text "[]" is parsed instead. Valid JSON that is not a list,
    // such as "{}", has no `filter` method and also ends in the `catch` block.
    const stored: UserEntry[] = JSON.parse((await keyValue.getItem(BLACK_LIST_ASYNC_STORAGE_KEY)) || '[]');
    // Drops entries such as null, so that the other functions can read `userId` and `blacklist`
    // without a check.
    return stored.filter((entry) => Array.isArray(entry?.blacklist));
  } catch {
    return [];
  }
}

async function getCurrentBlacklistItemsFromStorage(userId: string) {
  const entries = await getCurrentBlackListStorage();
  return entries.find((entry) => entry.userId === userId)?.blacklist ?? [];
}

async function setBlackListItemsToStorage(blacklist: Closure[], userId: string) {
  // Keeps the entries of all other customers and puts this one at the end, which leaves one entry
  // per customer.
  const others = (await getCurrentBlackListStorage()).filter((entry) => entry.userId !== userId);
  await keyValue.setItem(BLACK_LIST_ASYNC_STORAGE_KEY, JSON.stringify([...others, { userId, blacklist }]));
}

/**
 * The `?.` lets null entries fall out here. `convertBlackListItemsToBlackListState` would fail on
 * them, so it has to run after this filter.
 */
const getBlackListItemsByTovakCardNumber = (list: Closure[], cardNumber: number) =>
  list.filter((closure) => closure?.tovakCardNumber === cardNumber);

const convertBlackListItemsToBlackListState = (list: Closure[]) =>
  list.map(({ campaignName }) => campaignName);

const isItemInBlacklist = (blacklist: Closure[], item: Closure) =>
  getBlackListItemsByTovakCardNumber(blacklist, item.tovakCardNumber).some(
    ({ campaignName }) => campaignName === item.campaignName,
  );

export const readClosedBanners = (userId: string, cardNumber: string) =>
  inTurn(async () => {
    const blacklist = await getCurrentBlacklistItemsFromStorage(userId);
    // Cards are compared as numbers, so "0011" and "11" both become 11 and count as the same card.
    return convertBlackListItemsToBlackListState(
      getBlackListItemsByTovakCardNumber(blacklist, Number(cardNumber)),
    );
  });

export const storeClosedBanner = (userId: string, cardNumber: string, campaignName: string) =>
  inTurn(async () => {
    const blacklist = await getCurrentBlacklistItemsFromStorage(userId);
    const item = { campaignName, tovakCardNumber: Number(cardNumber) };
    // The check and the write share one turn in the queue. If the same banner is closed twice, the
    // second call finds it and writes nothing.
    if (!isItemInBlacklist(blacklist, item)) await setBlackListItemsToStorage([...blacklist, item], userId);
  });
