/*
 * Shows a header above a scrolling list whose rows the caller draws, in a frame that depends on
 * the platform. The web gets a plain view with a button in the header, which also scrolls itself
 * into sight; phones get a background picture and no button. Choosing is not handled here: the
 * elements from `renderItem` must bring their own press handling.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, ImageBackground, Platform, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { images } from '../artwork/images';
import { IconButton } from '../buttons/IconButton';
import { generateWebID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type ModalListOptionsProps<Option> = {
  optionData: readonly Option[];
  renderItem: (option: Option, index: number) => ReactElement | null;
  title: string;
  /** Web only: phones close the sheet around the list. */
  onBack?: () => void;
  /**
   * Changes only the picture on the web's button, from a chevron to a cross; both call `onBack`.
   */
  enableCloseMode?: boolean;
};

/**
 * Constant while the app runs, so a mounted list does not switch between the two frames.
 */
const isWeb = Platform.OS === 'web';

/** A titled list to choose from, for the inside of a sheet. */
export const ModalListOptions = <Option extends { id: string | number; name: string }>({
  optionData,
  renderItem,
  title,
  onBack,
  enableCloseMode,
}: ModalListOptionsProps<Option>) => {
  const page = useRef<View>(null);
  // Without a dependency list this runs after every render, not just the first, and brings the
  // page back into view each time. On the web the ref holds a DOM element, hence the cast.
  useEffect(() => {
    if (isWeb) (page.current as unknown as Element | null)?.scrollIntoView();
  });

  // The row keys join id and name, so options may share an id as long as their names differ:
  // '5-Small' and '5-Large' are two rows.
  const content = (
    <>
      <View style={styles.header} {...generateWebID(Platform.OS, 'modal-list-options__header')}>
        {isWeb && (
          <IconButton
            iconImage={enableCloseMode ? icons.icon_close : icons.icon_chevron_left}
            onPress={onBack}
          />
        )}
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
      </View>
      <FlatList
        data={optionData}
        renderItem={({ item, index }) => renderItem(item, index)}
        keyExtractor={({ id, name }) => `${id}-${name}`}
        bounces={false}
        style={styles.list}
        contentContainerStyle={styles.options}
      />
    </>
  );
  return isWeb ? (
    <View ref={page} style={styles.page} {...generateWebID(Platform.OS, 'modal-list-options')}>
      {content}
    </View>
  ) : (
    <ImageBackground source={images.main_bg} resizeMode="cover" style={styles.page}>
      {content}
    </ImageBackground>
  );
};

/**
 * The list takes the height of its rows and can shrink, so a short one leaves no empty space and a
 * long one scrolls under the header, which stays in place.
 */
const styles = StyleSheet.create({
  page: { flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Light,
    padding: Spacing.Light,
    borderBottomWidth: 1,
    borderBottomColor: CommonColors.lightGrey,
    backgroundColor: CommonColors.lightestGrey,
  },
  title: { ...centredOnLine(CommonTypography.titleTwo), flex: 1, textTransform: 'uppercase' },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: isWeb ? '100%' : '88%' },
  options: { padding: Spacing.Light, gap: Spacing.Light },
});
