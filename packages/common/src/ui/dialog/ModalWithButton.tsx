/*
 * Asks a question in a dialog with one or two buttons and, where given, a picture, texts and a
 * link. It keeps no state: every press goes to a callback of the owner, who takes the dialog away
 * by lowering `isVisible`. MiddleModal supplies the window, while the content here is stacked from
 * the close icon down to the buttons. Parts without content are left out, except that a missing
 * picture leaves a small space.
 */
import {
  type DimensionValue,
  Image,
  type ImageSourcePropType,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { PressableOpacity } from '../buttons/PressableOpacity';
import { PrimaryBlackButton } from '../buttons/PrimaryBlackButton';
import { TertiaryButton } from '../buttons/TertiaryButton';
import { MiddleModal } from '../modal/MiddleModal';
import { WebModalSize } from '../modal/sizes';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { CloseIcon } from './CloseIcon';
import type { ModalButton } from './modalButton';

export type ModalWithButtonProps = {
  /**
   * The one button that is always drawn.
   */
  primaryButton: ModalButton;
  secondaryButton?: ModalButton;
  title?: string;
  message?: string;
  messageBold?: string;
  image?: ImageSourcePropType;
  isVisible?: boolean;
  /** Names the dialog on phones, `modalId` on the web. */
  testId?: string;
  /**
   * Used on the web alone and without a fallback, whereas phones use "ModalWith" when `testId` is
   * missing or empty.
   */
  modalId?: string;
  onDismiss?: () => void;
  /**
   * Serves both the close icon and the back button, so it is needed even when `showCloseButton` is
   * false. The main button does not call it; an action that should close the dialog must do so
   * itself.
   */
  onModalClose?: () => void;
  linkText?: string;
  /**
   * The link needs this and a text that is not empty; with one of them alone it is not drawn.
   */
  linkPress?: () => void;
  showCloseButton?: boolean;
  primaryButtonLoading?: boolean;
  small?: boolean;
  large?: boolean;
};

/**
 * `small` is looked at first, so both flags together give SMALL, and neither gives AUTO.
 */
const webSize = (small?: boolean, large?: boolean) => {
  if (small) return WebModalSize.SMALL;
  return large ? WebModalSize.LARGE : WebModalSize.AUTO;
};

/** Lower windows have room for the question and its buttons alone. */
const LOWEST_WITH_PICTURE = 500;

/**
 * The height comes from a hook, so the picture goes and returns as the window changes. At 499
 * points only the spacer is drawn, at 500 the picture is. The spacer keeps the title off the top
 * edge.
 */
const Picture = ({ source }: { source?: ImageSourcePropType }) => {
  const { height } = useWindowDimensions();
  if (!source || height < LOWEST_WITH_PICTURE) return <View style={styles.noImage} />;
  return (
    <Image
      source={source}
      resizeMode="contain"
      style={styles.image}
      {...generateTestID(Platform.OS, 'main-image')}
    />
  );
};

/**
 * Texts are tested with `!!` so that an empty one yields false and not a bare string inside a
 * View. The button actions are wrapped, so they run without the arguments of the press.
 */
export const ModalWithButton = ({
  primaryButton,
  secondaryButton,
  title,
  message,
  messageBold,
  image,
  isVisible,
  testId,
  modalId,
  onDismiss,
  onModalClose,
  linkText,
  linkPress,
  showCloseButton = true,
  primaryButtonLoading,
  small,
  large,
}: ModalWithButtonProps) => (
  <MiddleModal
    isVisible={isVisible}
    testId={Platform.OS === 'web' ? modalId : testId || 'ModalWith'}
    webModalSize={webSize(small, large)}
    onDismiss={onDismiss}
    onAndroidBackPress={onModalClose}
    label={title}
  >
    {showCloseButton && <CloseIcon onClose={onModalClose} />}
    <View style={[styles.content, !showCloseButton && styles.contentOnTop]}>
      <Picture source={image} />
      {!!title && (
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
      )}
      {!!message && <AppText style={styles.message}>{message}</AppText>}
      {!!messageBold && <AppText style={styles.messageBold}>{messageBold}</AppText>}
      {!!linkText && !!linkPress && (
        <PressableOpacity
          role="link"
          onPress={linkPress}
          style={styles.link}
          {...generateTestID(Platform.OS, linkText)}
        >
          <AppText style={styles.linkText}>{linkText}</AppText>
        </PressableOpacity>
      )}
      <View style={styles.buttons}>
        {secondaryButton && (
          <View style={styles.button}>
            <TertiaryButton title={secondaryButton.name} onClick={() => secondaryButton.action()} />
          </View>
        )}
        <View style={styles.button}>
          <PrimaryBlackButton
            buttonName={primaryButton.name}
            onClick={() => primaryButton.action()}
            loading={primaryButtonLoading}
            testId="ModalPrimaryButton"
          />
        </View>
      </View>
    </View>
  </MiddleModal>
);

/**
 * On phones the title has a fixed width, 294 or 300 points, which `maxWidth` cuts down in a
 * narrower dialog. `contentOnTop` makes up for the room that the close icon otherwise takes.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: Spacing.Light, paddingBottom: Spacing.Light },
  contentOnTop: { paddingTop: Spacing.Regular },
  image: { width: 264, height: 212, maxWidth: '100%', marginBottom: Spacing.Thin },
  noImage: { height: Spacing.Light },
  title: {
    ...centredOnLine(CommonTypography.largeTitle),
    width: Platform.select<DimensionValue>({ ios: 294, android: 300, default: '100%' }),
    maxWidth: '100%',
    marginBottom: Spacing.Light,
    textAlign: 'center',
  },
  message: { ...CommonTypography.body, textAlign: 'center' },
  messageBold: { ...CommonTypography.bodyBold, textAlign: 'center' },
  link: { paddingVertical: 10 },
  linkText: { ...CommonTypography.linkText, textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    marginTop: Spacing.Regular,
    gap: Spacing.Thin,
  },
  // One above the other where a label would be cut.
  button: { flex: 1, minWidth: 112 },
});
