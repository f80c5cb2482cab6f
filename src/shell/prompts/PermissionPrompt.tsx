import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { images } from '@zor/common/ui/artwork/images';
import { MiddleCard } from '@zor/common/ui/modal/MiddleCard';
import { generateTestID } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { RouteOverlay } from '../../navigation/RouteOverlay';

interface PermissionPromptProps {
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
    <RouteOverlay label={title} onBack={onBack}>
      <MiddleCard>
        <ScrollView style={styles.scroll}>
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
        </ScrollView>
      </MiddleCard>
    </RouteOverlay>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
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
