import { Component, type ReactNode } from 'react';
import { AppGlobals, describeError, NavigationService, type TextKey, UIStrings, uncover } from '@/core';
import { restartApp } from '@/platform';
import { LogUserActivity } from '@/services';
import { NoticePage } from './NoticePage';

interface Props {
  children: ReactNode;
  /** The error is reported like any other, if not said. */
  onError?(error: unknown): void;
  /** What it holds is a part of a screen: the rest can still be used, and the part is drawn anew when the user wants to. */
  isPart?: boolean;
  /** What its button does instead, such as to pass a question over, and what it says then. */
  onLeave?(): void;
  button?: TextKey;
}

function report(error: unknown): void {
  const record = describeError(error, true);
  if (record) void LogUserActivity.addLogException(record);
}

/** A screen that breaks takes no other one with it: it says so, and offers the way back. */
export class ScreenBoundary extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: unknown) {
    (this.props.onError ?? report)(error);
    uncover();
  }

  leave = () => {
    if (this.props.onLeave) return this.props.onLeave();
    if (this.props.isPart) return this.setState({ isBroken: false });
    if (NavigationService.getStackIndex() > 0) NavigationService.pop();
    else restartApp();
  };

  override render() {
    const { children, isPart, button = isPart ? 'TryAgain' : 'Close' } = this.props;
    if (!this.state.isBroken) return children;
    return (
      <NoticePage picture="oops" text={UIStrings.ErrorInProcessing[AppGlobals.Language]} button={button} onLeave={this.leave} />
    );
  }
}
