import { View } from 'react-native';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { noEffect, type Story } from '@/design/story';
import { setSearchValueActionV2 } from '../../actions';
import { SearchInputV2 } from './SearchInput';

function Sample() {
  useDispatchWhen(true, () => setSearchValueActionV2('Some test text'));
  return (
    <View style={{ flexDirection: 'row' }}>
      <SearchInputV2
        ref={null}
        onChangeSearchValue={noEffect}
        onFocus={noEffect}
        onBlur={noEffect}
        onClear={noEffect}
        onSubmitEditing={noEffect}
      />
    </View>
  );
}

export const stories: Story[] = [{ name: 'default', render: Sample }];
