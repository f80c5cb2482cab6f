/*
 * Draws a search box with a search button, a text field and, while focused, a clear button. The
 * owner holds both text and focus: events here only ask for a change through the callbacks, and
 * `useHeldFocus` then brings the real focus in line with `isFocused`. Phones open the search when
 * the field gains focus, the web on a click, on Enter or on typing.
 */
import {
  Image,
  type ImageSourcePropType,
  Platform,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';

import { icons } from '../artwork/icons';
import { touchReach } from '../buttons/touchReach';
import { generateTestID } from '../testId';
import { AppTextInput } from '../text/AppTextInput';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { useHeldFocus } from './useHeldFocus';

export type SearchTextInputProps = {
  value: string;
  onChangeText: (text: string) => void;
  placeHolder: string;
  /** The screen holds the focus; false with a `setFocused` that navigates makes the box a button. */
  isFocused: boolean;
  /**
   * Gets true when the search should open. Only phones also send false, when the field loses
   * focus.
   */
  setFocused: (focused: boolean) => void;
  onSearch: () => void;
  /**
   * The box does not empty itself; the owner has to change `value`.
   */
  onClear: () => void;
};

type SearchButtonProps = {
  icon: ImageSourcePropType;
  color: string;
  label: string;
  testId: string;
  onPress: () => void;
};

/**
 * The extra arrow function drops the press event, so the owner's callbacks run without an
 * argument.
 */
const SearchButton = ({ icon, color, label, testId, onPress }: SearchButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    {...generateTestID(Platform.OS, testId)}
    onPress={() => onPress()}
    style={touchReach(IconSize.Regular)}
  >
    <Image source={icon} tintColor={color} style={styles.icon} />
  </Pressable>
);

/**
 * On the web, Enter in a closed search opens it and leaves the focus in the field, because
 * `blurOnSubmit` is still false. Once the search is open, Enter takes the focus away.
 */
export const SearchTextInput = ({
  value,
  onChangeText,
  placeHolder,
  isFocused,
  setFocused,
  onSearch,
  onClear,
}: SearchTextInputProps) => {
  // Works on every render, so an owner that ignores `setFocused(true)` and keeps `isFocused` false
  // does not open the search here.
  const field = useHeldFocus(isFocused);
  const open = () => setFocused(true);
  return (
    <View
      style={[
        styles.frame,
        { borderColor: isFocused ? CommonColors.black : CommonColors.lightGrey },
      ]}
    >
      <SearchButton
        icon={icons.icon_search}
        color={isFocused ? CommonColors.black : CommonColors.uiGrey}
        label="Search"
        testId="SearchStoreSearchBtn"
        onPress={onSearch}
      />
      <AppTextInput
        ref={field}
        accessibilityLabel={placeHolder}
        {...generateTestID(Platform.OS, 'SearchStoreInput')}
        value={value}
        onChangeText={(text) => {
          // On the web the Tab key can bring the focus here without opening the search; the first
          // typed character then does. Opening is requested before the text is reported.
          if (!isFocused) open();
          onChangeText(text);
        }}
        placeholder={placeHolder}
        placeholderTextColor={CommonColors.midGrey}
        {...(Platform.OS === 'web'
          ? // The Tab key passes through on its way to what the search would cover.
            { onClick: open, onSubmitEditing: open, blurOnSubmit: isFocused }
          : { onFocus: open, onBlur: () => setFocused(false) })}
        style={[value ? CommonTypography.bodyBold : CommonTypography.body, styles.text]}
      />
      {isFocused && (
        <SearchButton
          icon={icons.icon_clear_small}
          color={CommonColors.uiGrey}
          label="Clear"
          testId="SearchStoreClearBtn"
          onPress={onClear}
        />
      )}
    </View>
  );
};

/**
 * The text's negative margin cancels the frame's vertical padding, and its own equal padding puts
 * the line back in the middle. Its line height wins over the typography's, so it is the same for
 * an empty and a filled box.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: Spacing.ExtraLight,
    borderWidth: 2,
    borderRadius: BorderRadius.Medium,
    backgroundColor: CommonColors.white,
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  text: {
    flex: 1,
    minWidth: 0,
    lineHeight: 16,
    // As high as the frame, so that a touch anywhere in it reaches the text.
    alignSelf: 'stretch',
    padding: 0,
    paddingVertical: Spacing.ExtraLight,
    marginVertical: -Spacing.ExtraLight,
    marginLeft: Spacing.Narrow,
  },
});
