import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { handleProductScroll } from '@zor/common/ui/header/handleProductScroll';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { testId } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { FavouriteErrorToast } from '../../menu';
import { ProductDetail, type ProductDetailProps } from '../header/ProductDetail';
import { ProductDetailSticky } from '../header/ProductDetailSticky';
import { type ProductPageHandle, type RowError, useRowScroll } from './useRowScroll';

interface ProductPageProps extends RowError {
  ref?: Ref<ProductPageHandle>;
  header: ProductDetailProps;
  rows: { id: string; content: ReactNode }[];
  /** Scrolls to the first of the rows that a choice adds. */
  followsNewRows?: boolean;
  /** Stands in for the large header, and stays as it is under the sticky one. */
  listHeader?: ReactNode;
  /** The button at the bottom of the screen. */
  children: ReactNode;
}

/** A full-screen product: its header, a row for each choice and the button that orders it. */
export function ProductPage({
  ref,
  header,
  rows,
  followsNewRows = true,
  listHeader,
  children,
  ...error
}: ProductPageProps) {
  const navigation = useNavigation();
  const rowIds = rows.map(({ id }) => id);
  const { list, noteHeight } = useRowScroll(ref, rowIds, followsNewRows, error);
  const isChangingFavourite = useAppSelector((state) => state.favourite.isUpdateLoading);
  const [isSticky, setSticky] = useState(false);
  const [headerFade] = useState(() => new Animated.Value(1));
  const [stickyFade] = useState(() => new Animated.Value(0));

  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <ScrollView
          ref={list}
          scrollEventThrottle={50}
          onScroll={(event) => {
            // A browser reports a page that another one covers as scrolled to its top.
            if (!navigation.isFocused()) return;
            handleProductScroll(event, isSticky, setSticky, headerFade, stickyFade);
          }}
          {...testId('CustomizeProductScrollView')}
        >
          <View onLayout={noteHeight()}>
            {listHeader ?? (
              <Animated.View
                inert={isSticky}
                style={{ opacity: headerFade, pointerEvents: isSticky ? 'none' : 'auto' }}
              >
                <ProductDetail {...header} />
              </Animated.View>
            )}
          </View>
          {rows.map(({ id, content }) => (
            <View key={id} onLayout={noteHeight(id)}>
              {content}
            </View>
          ))}
        </ScrollView>
        <ProductDetailSticky
          {...header}
          fadeAnimationSticky={stickyFade}
          stickyHeaderVisible={isSticky}
        />
      </View>
      {children}
      <FavouriteErrorToast />
      <LoadingScreen loading={isChangingFavourite} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1 },
});
