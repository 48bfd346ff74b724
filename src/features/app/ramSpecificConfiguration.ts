import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { RAM_SPECIFIC_CONFIGURATION } from '@/configuration/flags/flagKeys';
import { getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { device } from '@/platform/device';
import { setRamSpecificConfigAction } from './actions';
import { selectIsFetchedRemoteData } from './selectors';
import type { RamSpecificConfig } from './types';

const BYTES_PER_MEGABYTE = 1_048_576;

/** Returns the settings for this device's memory: the first entry whose range includes the memory size. */
export async function getRAMSpecificConfiguration(): Promise<RamSpecificConfig | undefined> {
  const text = getFirebaseRemoteConfigValue(RAM_SPECIFIC_CONFIGURATION)?.asString();
  if (!text || !device.totalMemory) return undefined;

  const memory = device.totalMemory / BYTES_PER_MEGABYTE;
  try {
    const entries: RamSpecificConfig[] = JSON.parse(text);
    return entries.find(({ ram_range }) => ram_range.min_ram <= memory && memory <= ram_range.max_ram);
  } catch {
    // The list is invalid. Without an entry, each feature uses its own defaults.
    return undefined;
  }
}

export function useFetchRamSpecificConfiguration() {
  const dispatch = useDispatch();
  const isFetchedRemoteData = useAppSelector(selectIsFetchedRemoteData);

  useEffect(() => {
    if (!isFetchedRemoteData) return;
    getRAMSpecificConfiguration().then((entry) => dispatch(setRamSpecificConfigAction(entry)));
  }, [dispatch, isFetchedRemoteData]);
}
