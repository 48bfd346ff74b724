import { useRoute } from '@react-navigation/native';

type ListParams = {
  carousel?: { collectionId?: string; title?: string; analyticsName?: string };
  sourceEvent?: string;
};

export const useListParams = (): ListParams => useRoute().params ?? {};
