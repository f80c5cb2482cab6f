/*
 * Gives the offers their common page: a header, a scrolling body and a main button below it. The
 * body shows the picture, then a block with title and summary, then the caller's children and the
 * terms link. The page keeps no state: presses go straight to the callbacks, and the caller
 * decides what they do.
 */
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { OfferHeader } from './OfferHeader';

interface OfferPageProps {
  pageTitle: string;
  backTestId?: string;
  /**
   * An empty string counts as no picture, so no space is kept for one.
   */
  picture?: ImageSourcePropType | string;
  title?: string;
  /** Lines under the title. */
  summary?: ReactNode;
  /**
   * Stands in the lower block, above the terms link.
   */
  children?: ReactNode;
  /** Shown when the link has both a text and an address. */
  terms?: { text?: string; url?: string };
  /**
   * Called without the address when the terms link is pressed, so the caller must know itself what
   * to open.
   */
  openURL: () => void;
  mainButtonName?: string;
  onMainButtonPressed: () => void;
  /**
   * Reaches the main button alone; the terms link can still be pressed meanwhile.
   */
  loading?: boolean;
}

/** An offer on a page of its own, with one thing to do about it. */
export const OfferPage = ({
  pageTitle,
  backTestId,
  picture,
  title,
  summary,
  children,
  terms,
  openURL,
  mainButtonName,
  onMainButtonPressed,
  loading,
}: OfferPageProps) => (
  <View style={styles.page}>
    <OfferHeader title={pageTitle} backTestId={backTestId} />
    <ScrollView style={styles.scroll}>
      {!!picture && <MenuImage source={picture} style={styles.picture} />}
      <View style={styles.top}>
        <AppText role="heading" style={Typography.titleOne}>
          {title}
        </AppText>
        {summary}
      </View>
      <View style={styles.bottom}>
        {children}
        {!!terms?.url && !!terms.text && (
          <Pressable
            role="link"
            onPress={openURL}
            style={({ pressed }) => [styles.terms, pressed && { opacity: 0.5 }]}
          >
            <AppText style={Typography.linkText}>{terms.text}</AppText>
          </Pressable>
        )}
      </View>
    </ScrollView>
    <PrimaryBlackButton
      buttonName={mainButtonName}
      testId="MainButton"
      loading={loading}
      onClick={onMainButtonPressed}
      shadow
      border
      applySafeArea
    />
  </View>
);

/**
 * Both `page` and `scroll` take `flex: 1`, so the scroll view fills what the header and the button
 * leave. A long offer scrolls there and does not push the button off the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  scroll: { flex: 1 },
  picture: { width: '100%', height: 224 },
  top: {
    gap: Spacing.Thin,
    padding: Spacing.Light,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderGrey,
  },
  bottom: { padding: Spacing.Light },
  terms: { alignSelf: 'flex-start', marginTop: Spacing.Thin, paddingVertical: Spacing.Thin },
});
