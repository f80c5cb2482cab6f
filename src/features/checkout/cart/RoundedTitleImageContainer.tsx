/*
 * Lays out a titled card with a round icon, an optional description and image, and the caller's
 * children. The inside is built once and then put into either a pressable or a plain view,
 * depending on whether onPress is given. The same onPress also decides whether the right image is
 * a button or just a logo.
 */
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { IconWithYellowBackground } from '@zor/common/ui/content/IconWithYellowBackground';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

interface RoundedTitleImageContainerProps {
  title: string;
  image: ImageSourcePropType;
  description?: string;
  /** A partner's logo, or with `onPress` the icon of a button that does what the card does. */
  rightImage?: ImageSourcePropType;
  /** For screen readers: what the right image does. */
  rightLabel?: string;
  /**
   * Makes the whole card pressable. Pass rightImage and rightLabel with it: the card itself is
   * hidden from screen readers and the keyboard, so the icon is the one control they can reach.
   */
  onPress?: () => void;
  /** Space above the card. */
  topPadding?: number;
  /**
   * Comes below the title row and the description, and inside the pressable area if there is one.
   */
  children: ReactNode;
}

/**
 * The default for topPadding applies only to undefined, so a caller can pass 0 to have no space at
 * all.
 */
export function RoundedTitleImageContainer({
  title,
  image,
  description,
  rightImage,
  rightLabel,
  onPress,
  topPadding = Spacing.ExtraLight,
  children,
}: RoundedTitleImageContainerProps) {
  // The title is lowercased first because on the web the capitalize style raises first letters but
  // leaves the others as they are: "DRIVER tip" would otherwise show as "DRIVER Tip".
  const content = (
    <>
      <View style={styles.top}>
        <IconWithYellowBackground
          source={image}
          width={44}
          height={44}
          iconWidth={IconSize.Regular}
          iconHeight={IconSize.Regular}
        />
        <AppText role="heading" style={styles.title}>
          {title.toLowerCase()}
        </AppText>
        {rightImage &&
          (onPress ? (
            <PressableOpacity accessibilityLabel={rightLabel} hitSlop={10} onPress={onPress}>
              <Image source={rightImage} style={styles.icon} />
            </PressableOpacity>
          ) : (
            <Image source={rightImage} resizeMode="contain" style={styles.logo} />
          ))}
      </View>
      {!!description && <AppText style={Typography.body}>{description}</AppText>}
      {children}
    </>
  );
  return (
    <View style={{ marginTop: topPadding }}>
      <CardSticker>
        {onPress ? (
          // Screen readers and the keyboard have the icon.
          <PressableOpacity
            accessible={false}
            focusable={false}
            role="none"
            onPress={onPress}
            style={styles.card}
          >
            {content}
          </PressableOpacity>
        ) : (
          <View style={styles.card}>{content}</View>
        )}
      </CardSticker>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: Spacing.Light, gap: Spacing.ExtraLight },
  top: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  title: { ...Typography.titleThree, flex: 1, textTransform: 'capitalize' },
  logo: { width: 72, height: 32 },
});
