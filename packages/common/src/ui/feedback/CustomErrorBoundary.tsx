/*
 * Catches what is thrown while the components below it render and shows an error dialog in their
 * place.
 */
import { Component, type ReactNode } from 'react';

import { t } from '../../texts';
import { ErrorModal } from './ErrorModal';
import { reloadOnMissingChunk } from './reloadOnMissingChunk';

export type CustomErrorBoundaryProps = { children?: ReactNode };

type State = { hasFailed: boolean };

export class CustomErrorBoundary extends Component<CustomErrorBoundaryProps, State> {
  override state: State = { hasFailed: false };

  /**
   * React calls this while rendering, so it only returns state; the side effect waits for
   * `componentDidCatch`.
   */
  static getDerivedStateFromError(): State {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reloadOnMissingChunk(error);
  }

  /**
   * Trying again mounts the children afresh. If the cause remains, they throw again and the dialog
   * returns.
   */
  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ErrorModal
        isVisible
        message={t('Error:defaultErrorMessage')}
        onTryAgain={() => this.setState({ hasFailed: false })}
      />
    );
  }
}
