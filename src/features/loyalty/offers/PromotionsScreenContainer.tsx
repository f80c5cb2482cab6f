/*
 * Shows the promotion that is open in the store, and closes the screen when there is none. The
 * container reads the offer and turns its links into callbacks; the plain component maps the
 * offer's fields to the shared page and its sections to lines of text. An offer that disappears
 * from the store while the screen is up closes it too.
 */
import { openedOffer } from '@zor/common/data/promo/promotionChoice';
import { useAppSelector } from '@zor/common/data/store/hooks';
import type { StoreOffer } from '@zor/common/domain/types/config';
import { openLink, openOffer } from '@zor/common/platform/links';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useCloseScreen } from '../../../navigation/useCloseScreen';
import { OfferLine } from './OfferLine';
import { OfferPage } from './OfferPage';

interface PromotionsScreenProps extends StoreOffer {
  onMainButtonPressed: () => void;
  openURL: () => void;
  loading?: boolean;
}

/** A promotion of some restaurants. */
export const PromotionsScreen = ({
  assetImage,
  image,
  title,
  subTitle = [],
  sections = [],
  terms,
  btnText,
  onMainButtonPressed,
  openURL,
  loading,
}: PromotionsScreenProps) => (
  <OfferPage
    pageTitle="Promotions"
    picture={assetImage ?? image}
    title={title}
    summary={subTitle.map((line, index) => (
      <AppText key={index} style={Typography.bodyBold}>
        {line}
      </AppText>
    ))}
    terms={{ text: terms?.linkText, url: terms?.linkUrl }}
    openURL={openURL}
    mainButtonName={btnText}
    onMainButtonPressed={onMainButtonPressed}
    loading={loading}
  >
    {sections.map((section, index) => {
      // A section without a description still shows its title, with no lines under it.
      const lines = section.description ?? [];
      // Numbers need a title and at least two lines: a titled section of three lines gets 1., 2.
      // and 3., while a single line, or lines without a title, get none.
      const isNumbered = !!section.title && lines.length > 1;
      return (
        <View key={index} style={index > 0 && styles.next}>
          {!!section.title && (
            <AppText role="heading" style={styles.title}>
              {section.title}
            </AppText>
          )}
          {lines.map((text, position) => (
            <OfferLine key={position} text={text} number={isNumbered ? position + 1 : undefined} />
          ))}
        </View>
      );
    })}
  </OfferPage>
);

export function PromotionsScreenContainer() {
  const offer = useAppSelector((state) => openedOffer(state.promo));
  // As a boolean it changes when the offer comes or goes, and not when one offer object replaces
  // another, so the effect below does not run again for that.
  const isMissing = !offer;
  const close = useCloseScreen();
  useEffect(() => {
    // Closing changes the navigation, which must not happen during rendering, so the component
    // renders nothing and leaves it to this effect.
    if (isMissing) close();
  }, [isMissing, close]);
  if (!offer) return null;

  const { btnLink, terms } = offer;
  return (
    <PromotionsScreen
      {...offer}
      openURL={() => terms?.linkUrl && void openLink(terms.linkUrl)}
      onMainButtonPressed={() => {
        // Leaves before opening the link; the other way round, going back could undo a screen that
        // the link had just opened.
        goBack();
        // For an offer without a link the button just goes back.
        if (btnLink) openOffer(btnLink);
      }}
    />
  );
}

const styles = StyleSheet.create({
  next: { marginTop: Spacing.Regular },
  title: { ...Typography.titleOne, marginBottom: Spacing.Thin },
});
