/*
 * Shows the onboarding pictures in a full-screen window with dots, a skip button and a next
 * button. The carousel reports the slide in view, and that one index decides which card is active,
 * which dot is lit and what the buttons do. Next moves the carousel through its ref, and the index
 * follows when the carousel reports back. Skip and the last step both end in the onFinish of the
 * caller.
 */
import type { PromotionCardData } from '@zor/common/domain/types/config';
import { isSmallerDevice } from '@zor/common/platform/device/deviceSize';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { CAROUSEL_DISPLAY_LIMIT, type CarouselHandle } from '@zor/common/ui/carousel/slides';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { ModalWindow } from '@zor/common/ui/modal/ModalWindow';
import { testId } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCardImpression } from '../../loyalty/rewards/useCardImpression';

interface OnBoardingCardProps {
  /** Of the content card. */
  id: string;
  imageUrl?: string;
  /**
   * True for the slide at the current index only, so one card at a time counts as being in view.
   */
  active: boolean;
}

/** One picture of the onboarding, as large as the screen. */
export function OnBoardingCard({ id, imageUrl = '', active }: OnBoardingCardProps) {
  const { height } = useWindowDimensions();
  // The page pads itself by the same insets, so the picture fills exactly the space between them.
  const { top, bottom } = useSafeAreaInsets();
  useCardImpression(id, active);
  return (
    <MenuImage
      source={imageUrl}
      resizeMode={isSmallerDevice() ? 'contain' : 'cover'}
      style={{ width: '100%', height: height - top - bottom }}
      {...testId(`OnBoardingCard-${id}`)}
    />
  );
}

export interface OnBoardingSlidesProps {
  /**
   * May hold more than can be shown: those past CAROUSEL_DISPLAY_LIMIT are cut off, and the dots
   * count only the rest.
   */
  slides: PromotionCardData[];
  /**
   * Can be false while slides are already there, because the caller waits before it opens the
   * window.
   */
  isVisible: boolean;
  /**
   * Called for skipping as well as for finishing, without telling the two apart.
   */
  onFinish: () => void;
}

/** Pictures that introduce the app, over the whole screen. */
export function OnBoardingSlides({ isVisible, onFinish: finish, ...props }: OnBoardingSlidesProps) {
  const slides = props.slides.slice(0, CAROUSEL_DISPLAY_LIMIT);
  // The buttons scroll through this handle; activeIndex is never set by them directly.
  const carousel = useRef<CarouselHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const { top, bottom } = useSafeAreaInsets();
  // With three slides this turns true at index 2. It also holds for one slide or none, so Skip is
  // then absent and the button finishes.
  const isLast = activeIndex >= slides.length - 1;

  return (
    <ModalWindow isVisible={isVisible} fades>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <Carousel
          ref={carousel}
          fullScreen
          slides={slides}
          setCurrentSlide={setActiveIndex}
          renderSlide={({ id, imageUrl }, index) => (
            <OnBoardingCard key={id} id={id} imageUrl={imageUrl} active={index === activeIndex} />
          )}
        />
        <View style={[styles.controls, { bottom: bottom + Spacing.Medium }]}>
          <View style={styles.dots}>
            <Pagination length={slides.length} activeIndex={activeIndex} />
          </View>
          <View style={styles.skip}>
            {!isLast && (
              <TertiaryButton
                testId="OnBoardingCardSecondaryButton"
                title={t('Dashboard:skipButton')}
                bgColor="transparent"
                onClick={finish}
              />
            )}
          </View>
          <Pressable
            role="button"
            accessibilityLabel={isLast ? t('Dashboard:doneButton') : 'Next'}
            onPress={() => (isLast ? finish() : carousel.current?.scrollToNextItem())}
            style={styles.next}
          >
            <CardSticker>
              <Image source={icons.icon_chevron_right_small} style={styles.chevron} />
            </CardSticker>
          </Pressable>
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * The controls are placed absolutely, which ignores the padding of the page, so their bottom
 * offset adds the inset again. The skip box keeps its size when its button is gone; without it,
 * space-between would move the next button to the left edge. The dots lie across the whole row and
 * let touches through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  controls: {
    position: 'absolute',
    right: Spacing.Regular,
    left: Spacing.Regular,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dots: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  skip: { flexDirection: 'row', minWidth: 72, height: 44 },
  next: { width: 48, height: 48 },
  chevron: { width: IconSize.Medium, height: IconSize.Medium, margin: Spacing.Thin },
});
