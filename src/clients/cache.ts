import { InMemoryCache } from '@apollo/client';
import { keyValue } from '@/platform/keyValue';

const STORAGE_KEY = 'apollo-cache-persist';
const SAVE_DELAY = 1000;

/** An Apollo cache that saves a copy of itself in key-value storage. */
class PersistedCache extends InMemoryCache {
  private pendingSave?: ReturnType<typeof setTimeout>;

  override write(...args: Parameters<InMemoryCache['write']>) {
    clearTimeout(this.pendingSave);
    this.pendingSave = setTimeout(() => this.save(), SAVE_DELAY);
    return super.write(...args);
  }

  override async reset(...args: Parameters<InMemoryCache['reset']>) {
    await super.reset(...args);
    await this.save();
  }

  save() {
    clearTimeout(this.pendingSave);
    return keyValue.setItem(STORAGE_KEY, JSON.stringify(this.extract()));
  }

  async load() {
    const stored = await keyValue.getItem(STORAGE_KEY);
    if (!stored) return;
    try {
      this.restore({ ...JSON.parse(stored), ...this.extract() });
      this.gc();
    } catch {
      // If the stored copy is damaged, the cache starts empty.
    }
  }
}

/** The types that each GraphQL union can contain. The cache needs this list to match fragments to replies. */
const possibleTypes = {
  DrawOutcome: ['LuckyDrawParticipation', 'LuckyDrawError'],
  GeneratedCard: ['TovakMembership', 'VerifyTovakCard'],
};

export const commonPersistedCache = new PersistedCache({ possibleTypes });
// The app does not wait for the stored copy, because queries read from the services, not from the cache.
void commonPersistedCache.load();

export function clearCacheOnChangeAuth() {
  commonPersistedCache.evict({ id: 'ROOT_QUERY', fieldName: 'recommendedProductsHome' });
  // Removes the results of the customer's mutations, which `evict` has left in the cache.
  commonPersistedCache.gc();
  void commonPersistedCache.save();
}
