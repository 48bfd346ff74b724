import { Routes } from '../routes';
import { NO_HEADER, screen } from './Stack';
import { TabStack } from './TabStack';

export function MoreNavigation() {
  return (
    // The tab bar does not cover this tab, so its content needs no padding.
    <TabStack options={{ animation: 'slide_from_right', contentStyle: undefined }}>
      {screen(Routes.MoreList, NO_HEADER)}
    </TabStack>
  );
}
