import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { images } from '@zor/common/ui/artwork/images';
import { MiddleModal } from '@zor/common/ui/modal/MiddleModal';
import { generateTestID } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

export interface PermissionPromptProps {
  title: string;
  message: string;
  testId: string;
  imageTestId?: string;
  onBack: () => void;
  /** The buttons, side by side. */
  children: ReactNode;
}

/** Explains a permission before the operating system asks for it. */
export function PermissionPrompt({
  title,
  message,
  testId,
  imageTestId,
  onBack,
  children,
}: PermissionPromptProps) {
  return (
    <MiddleModal isVisible label={title} onAndroidBackPress={onBack}>
      <Image
        source={images.illustration_location}
        resizeMode="contain"
        style={styles.image}
        {...(imageTestId && generateTestID(operatingSystem.name, imageTestId))}
      />
      <View style={styles.card} {...generateTestID(operatingSystem.name, testId)}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        <AppText style={styles.message}>{message}</AppText>
        <View style={styles.buttons}>{children}</View>
      </View>
    </MiddleModal>
  );
}

const styles = StyleSheet.create({
  image: {
    width: 264,
    height: 212,
    maxWidth: '100%',
    marginTop: Spacing.Light,
    alignSelf: 'center',
  },
  card: { padding: Spacing.Light },
  title: { ...Typography.largeTitle, textAlign: 'center' },
  message: { ...Typography.body, marginTop: Spacing.Light, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Spacing.Light, marginTop: Spacing.Regular },
});
