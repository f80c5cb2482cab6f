import { BackButton } from '@zor/common/ui/header/BackButton';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { testId } from '@zor/common/ui/testId';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface FormPageProps {
  title?: string;
  /** Either of the two stands in the header. */
  onGoBack?: () => void;
  onClose?: () => void;
  scrollView?: Ref<ScrollView>;
  scrollViewId?: string;
  /** Stays at the bottom, above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A page to fill in: the keyboard never covers its fields. */
export const FormPage = ({
  title,
  onGoBack,
  onClose,
  scrollView,
  scrollViewId = 'FormScrollView',
  footer,
  children,
}: FormPageProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    // Where the system has made room for the keyboard already, this adds nothing.
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Header
        title={title}
        leftComponent={onGoBack && <BackButton onPress={() => onGoBack()} />}
        rightComponent={onClose && <CloseButton onPress={() => onClose()} />}
      />
      <ScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.content,
          { paddingBottom: Spacing.Regular + (footer ? 0 : bottom) },
        ]}
        {...testId(scrollViewId)}
      >
        {children}
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: Spacing.Light, paddingTop: Spacing.Regular },
});
