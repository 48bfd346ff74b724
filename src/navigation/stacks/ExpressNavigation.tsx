import { ShoppingHeader } from '../headers/ShoppingHeader';
import { Routes } from '../routes';
import { screen } from './Stack';
import { TabStack } from './TabStack';

export function ExpressNavigation() {
  return (
    <TabStack>
      {screen(Routes.ExpressListPage, {
        header: ({ navigation }) => <ShoppingHeader navigation={navigation} isExpressMode showSearch />,
      })}
    </TabStack>
  );
}
