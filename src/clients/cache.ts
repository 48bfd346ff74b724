import { InMemoryCache } from '@apollo/client';
import { keyValue } from '@/platform/keyValue';

const STORAGE_KEY = 'apollo-cache-persist';
const SAVE_DELAY = 1000;

/** A cache that keeps a copy of itself in key-value storage. */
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
      // A damaged copy is no loss: the services answer everything again.
    }
  }
}

/** What a service may answer in one place: the cache can't tell by itself which fields such a reply has. */
const possibleTypes = {
  DrawOutcome: ['LuckyDrawParticipation', 'LuckyDrawError'],
  GeneratedCard: ['TovakMembership', 'VerifyTovakCard'],
};

export const commonPersistedCache = new PersistedCache({ possibleTypes });
// Nothing waits for it: queries are answered by the services.
void commonPersistedCache.load();

export function clearCacheOnChangeAuth() {
  commonPersistedCache.evict({ id: 'ROOT_QUERY', fieldName: 'recommendedProductsHome' });
  // What the customer's mutations returned hangs on no query, and would stay in storage otherwise.
  commonPersistedCache.gc();
  void commonPersistedCache.save();
}
