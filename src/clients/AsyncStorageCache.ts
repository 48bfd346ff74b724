import { getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { keyValue } from '@/platform/keyValue';

export const USER_RECOMMENDATION_ASYNC_STORAGE_KEY = '@USER_RECOMMENDATION_CACHE';

/** Stores when data was cached, to tell whether the data is older than `expiresIs` milliseconds. */
export class AsyncStorageCache {
  constructor(
    readonly storageKey: string,
    readonly expiresIs: number,
  ) {}

  static asyncStorageCacheFactory(storageKey: string, expiresIs: number) {
    return new AsyncStorageCache(storageKey, expiresIs);
  }

  async getCashDateFromStorage() {
    const stamp = await keyValue.getItem(this.storageKey);
    return stamp ? new Date(stamp) : null;
  }

  addCashDateToStorage() {
    void keyValue.setItem(this.storageKey, new Date().toString());
  }

  async setCashExpDateIfNeed() {
    if (!(await this.getCashDateFromStorage())) this.addCashDateToStorage();
  }

  async isExpiredCash() {
    const stamp = await this.getCashDateFromStorage();
    // A date far in the future also counts as expired, because the phone's clock was wrong when that date was stored.
    return !stamp || Math.abs(Date.now() - stamp.getTime()) > this.expiresIs;
  }
}

export let userRecommendationCacheManager: AsyncStorageCache | undefined;

export function initCacheManagers() {
  if (userRecommendationCacheManager) return;
  const seconds = getFirebaseRemoteConfigValue('home_page_cache_time')?.asNumber() ?? 0;
  userRecommendationCacheManager = AsyncStorageCache.asyncStorageCacheFactory(
    USER_RECOMMENDATION_ASYNC_STORAGE_KEY,
    seconds * 1000,
  );
  void userRecommendationCacheManager.setCashExpDateIfNeed();
}
