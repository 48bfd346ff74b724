import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PERFORMANCE_IMPROVEMENTS_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { outcomeOf } from '@/core/outcomes';
import { useAppSelector } from '@/core/storeHooks';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { Loader } from '@/design/components/Loader';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { appLoadingSelector } from '@/features/app/selectors';
import { addFavouriteItemsToBasketAction } from '@/features/basket/actions';
import type { ProductContract } from '@/features/product/types';
import { PenIcon, TrashOutlinedIcon } from '@/icons';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import { Routes } from '@/navigation/routes';
import type { AppNavigation, ScreenProps } from '@/navigation/types';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { setUnableDeleteListAction } from '../actions';
import { CreateListModal } from '../components/CreateListModal';
import { DeleteConfirmation } from '../components/DeleteConfirmation';
import { FavouriteItemList } from '../components/FavouriteItemList';
import { FavoriteListDetailsSkeletonLoader } from '../components/skeletons';
import { FAVOURITE_MIN_PRODUCTS_LIMIT } from '../constants';
import { editList } from '../edits';
import { useOpenList } from '../hooks/useOpenList';
import { useSwipeRows } from '../hooks/useSwipeRows';
import { selectUnableDeleteList } from '../selectors';
import type { FavouriteItem, FavouriteShoppingList } from '../types';
import { openItem } from './openItem';

export function FavouriteDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof Routes.FavouriteListDetails>) {
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  const listId = isSignedIn ? route.params?.listId : undefined;
  useAndroidBackHandler();

  useEffect(() => {
    if (isFocused && !listId) navigation.dispatch(StackActions.popToTop());
  }, [navigation, isFocused, listId]);

  return listId ? <OpenList key={listId} listId={listId} navigation={navigation} /> : null;
}

function OpenList({ listId, navigation }: { listId: string; navigation: AppNavigation }) {
  const { list, hasFailed, retry, remove } = useOpenList(listId);
  const isQuiet = useFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG);
  const isVeiled = useAppSelector((state) => !isQuiet && appLoadingSelector(state));
  const unableToDelete = useAppSelector(selectUnableDeleteList);

  if (!list && hasFailed) return <LoadFailure onRetry={retry} />;
  if (!list) return isQuiet ? <FavoriteListDetailsSkeletonLoader /> : <Loader />;
  return (
    <View style={sharedStyles.flex1}>
      {!unableToDelete && <Heading list={list} onDelete={remove} />}
      <Items list={list} navigation={navigation} unableToDelete={unableToDelete} />
      {isVeiled && <Loader />}
    </View>
  );
}

function Heading({ list, onDelete }: { list: FavouriteShoppingList; onDelete: () => void }) {
  const { t } = useTranslation();
  const [question, setQuestion] = useState<'rename' | 'delete'>();
  const [unsavedName, setUnsavedName] = useState<string>();
  const close = () => setQuestion(undefined);

  async function rename(name: string) {
    setUnsavedName(undefined);
    const outcome = await editList({
      update: { ...list, name },
      message: { type: 'success', icon: 'success', message: t('favourites.message.listUpdated') },
    });
    if (outcome.is === 'done' && outcome.result === false) setUnsavedName(name);
  }

  return (
    <View style={styles.heading}>
      <Text role="heading" style={styles.name}>
        {list.name}
      </Text>
      <IconButton
        accessibilityId="rename_favourite_list_btn"
        aria-label={t('favourites.label.renameList')}
        hitSlop={spaces.tds_global_space_12}
        icon={<PenIcon />}
        onPress={() => setQuestion('rename')}
      />
      <IconButton
        accessibilityId="delete_favourite_list_btn"
        aria-label={t('favourites.message.deleteListModalTitle')}
        hitSlop={spaces.tds_global_space_12}
        icon={<TrashOutlinedIcon />}
        onPress={() => setQuestion('delete')}
      />
      <CreateListModal
        visible={question === 'rename'}
        title={t('favourites.label.renameList')}
        buttonLabel={t('global.update')}
        intialValues={{ name: list.name }}
        draft={unsavedName}
        onSubmit={rename}
        onClose={close}
      />
      {question === 'delete' && (
        <DeleteConfirmation of="list" name={list.name} onConfirm={onDelete} onClose={close} />
      )}
    </View>
  );
}

type ItemsProps = { list: FavouriteShoppingList; navigation: AppNavigation; unableToDelete: boolean };

function Items({ list, navigation, unableToDelete }: ItemsProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isQuiet = useFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG);
  const rows = useSwipeRows();
  const [doomedId, setDoomedId] = useState<string>();
  const items = list.shoppingListItems;
  const doomed = items.find(({ id }) => id === doomedId);

  const pressItem = useSteadyCallback((_: string, index: number, product: ProductContract) => {
    rows.closeAll();
    openItem(list.id, product, index);
  });

  const changeQuantity = useSteadyCallback((id: string, quantity: number) => {
    rows.closeAll();
    if (quantity < FAVOURITE_MIN_PRODUCTS_LIMIT) return setDoomedId(id);
    if (items.some((item) => item.id === id && item.quantity === quantity)) return;
    const shoppingListItems = items.map((item) => (item.id === id ? { ...item, quantity } : item));
    void editList({ update: { ...list, shoppingListItems } });
  });

  function removeItem({ id, product, quantity }: FavouriteItem) {
    const dict = {
      productId: product.id,
      productQuantity: quantity || 1,
      listId: list.id,
      listName: list.name,
    };
    dispatch(trackEventAction({ name: AnalyticEvents.FAVOURITE_LIST_PRODUCT_DELETE, dict }));
    void editList({
      update: { ...list, shoppingListItems: items.filter((item) => item.id !== id) },
      reload: !isQuiet,
      message: { type: 'info', icon: 'info', message: t('favourites.message.listItemRemoved') },
    });
  }

  return (
    <>
      <FavouriteItemList
        items={items}
        onListItemPress={pressItem}
        onItemDelete={setDoomedId}
        onChangeSwipeRef={rows.attach}
        onOpenSwipe={rows.closeOthers}
        onQuantityChange={changeQuantity}
        onPressBrowseCategories={() => navigation.navigate(Routes.Shopping, { screen: Routes.HomePage })}
        onAddAllToBasketPress={() => outcomeOf(addFavouriteItemsToBasketAction(list))}
        unableToDeleteList={unableToDelete}
        onUnableDeleteListPress={() => dispatch(setUnableDeleteListAction(false))}
      />
      {doomed && (
        <DeleteConfirmation
          of="item"
          name={doomed.product.title}
          onConfirm={() => removeItem(doomed)}
          onClose={() => setDoomedId(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...sharedStyles.divider,
    ...sharedStyles.dividerTop,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_24,
    padding: spaces.tds_global_space_16,
  },
  name: { ...fonts.style.tds_ui_font_heading_h3_semi, flex: 1, minWidth: 0 },
});
