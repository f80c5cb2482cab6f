import { useIsFocused } from '@react-navigation/native';
import { monitoring } from '@zor/common/platform/monitoring';
import { t } from '@zor/common/texts';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { reloadOnMissingChunk } from '@zor/common/ui/feedback/reloadOnMissingChunk';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { IsPageInFront } from '@zor/common/ui/modal/pageInFront';
import { Colors } from '@zor/common/ui/theme/palette';
import { Component, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { DoubleTapShield } from './DoubleTapShield';
import { goBack, navigationRef } from './navigate';

interface Props {
  children: ReactNode;
  /** What the page can do without: it is left out when it fails. */
  isOptional?: boolean;
}

/** Keeps the app, and the cart with it, when one screen cannot be loaded or drawn. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  failures = 0;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    monitoring.debug(`A screen failed: ${error}`);
    this.failures += 1;
    // A reload empties the cart, so a new try comes first.
    if (this.failures > 1) reloadOnMissingChunk(error);
  }

  tryAgain = () => {
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    if (this.props.isOptional) return null;
    const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
    return (
      <View style={styles.page}>
        <Header leftComponent={canGoBack && <BackButton onPress={goBack} />} />
        <ErrorView message={t('Error:defaultErrorMessage')} onTryAgain={this.tryAgain} />
      </View>
    );
  }
}

function Page({ children }: { children: ReactNode }) {
  const isParentInFront = use(IsPageInFront);
  const isFocused = useIsFocused();
  return (
    <IsPageInFront value={isParentInFront && isFocused}>
      <ScreenBoundary>{children}</ScreenBoundary>
      <DoubleTapShield />
    </IsPageInFront>
  );
}

/** Around each screen of a navigator. */
export const screenLayout = ({ children }: { children: ReactNode }) => <Page>{children}</Page>;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
