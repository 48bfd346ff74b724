import { Routes } from '../routes';
import { NO_HEADER, screen } from './Stack';
import { TabStack } from './TabStack';

export function MoreNavigation() {
  return (
    // This tab does not lie below the bar.
    <TabStack options={{ animation: 'slide_from_right', contentStyle: undefined }}>
      {screen(Routes.MoreList, NO_HEADER)}
    </TabStack>
  );
}
