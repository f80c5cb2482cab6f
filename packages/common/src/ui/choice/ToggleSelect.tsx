/*
 * Shows two titles in one track with a thumb behind the active one, and acts as a single switch: a
 * press on either half does the same. The press reports the tab active until then, and the thumb
 * moves only when the caller passes the other `activeTab`. The one piece of state is the track's
 * measured size, from which the thumb gets its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { touchReach } from '../buttons/touchReach';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { ChoiceRow } from './ChoiceRow';

export enum ActiveTabType {
  LEFT = 'left',
  RIGHT = 'right',
}

export type ToggleSelectProps = {
  leftTitle: string;
  rightTitle: string;
  activeTab: ActiveTabType;
  /** Receives the tab that was active when the control was pressed, not the new one. */
  onUpdateTab: (activeTab: ActiveTabType) => void;
};

/**
 * Shared by the track and `touchReach`, so the touch area follows when the height changes.
 */
const HEIGHT = 40;

export const ToggleSelect = ({
  leftTitle,
  rightTitle,
  activeTab,
  onUpdateTab,
}: ToggleSelectProps) => {
  // Zero until the first layout. The thumb's height would then be negative, as 0 less twice the
  // padding, which `Math.max` prevents.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // Rendered after the thumb, so that the text is painted over it.
  const title = (text: string, tab: ActiveTabType) => (
    <AppText
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.8}
      style={[tab === activeTab ? CommonTypography.bodyBold : CommonTypography.body, styles.title]}
    >
      {text}
    </AppText>
  );
  return (
    <ChoiceRow
      role="switch"
      isChosen={activeTab === ActiveTabType.RIGHT}
      onPress={() => onUpdateTab(activeTab)}
      testId="ToggleSelect"
      label={rightTitle}
      style={styles.touchArea}
    >
      <View
        onLayout={({ nativeEvent }) => {
          // A track 200 wide gives a thumb of 100. The thumb is positioned absolutely, so its new
          // size does not change the track and sets off no further layout.
          const { width, height } = nativeEvent.layout;
          setSize({ width, height });
        }}
        style={styles.track}
      >
        <View
          style={[
            styles.thumb,
            { width: size.width / 2, height: Math.max(0, size.height - 2 * Spacing.Narrow) },
            activeTab === ActiveTabType.LEFT ? { left: Spacing.Narrow } : { right: Spacing.Narrow },
          ]}
        />
        {title(leftTitle, ActiveTabType.LEFT)}
        {title(rightTitle, ActiveTabType.RIGHT)}
      </View>
    </ChoiceRow>
  );
};

const styles = StyleSheet.create({
  touchArea: { ...touchReach(44, HEIGHT), flexGrow: 1 },
  track: {
    height: HEIGHT,
    padding: Spacing.Narrow,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: BorderRadius.Light,
    backgroundColor: CommonColors.lightGrey,
  },
  thumb: {
    position: 'absolute',
    top: Spacing.Narrow,
    borderWidth: 1,
    borderColor: CommonColors.black,
    borderRadius: BorderRadius.Light,
    backgroundColor: CommonColors.white,
  },
  title: { flex: 1, paddingHorizontal: Spacing.ExtraThin, textAlign: 'center' },
});
