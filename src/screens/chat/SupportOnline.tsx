import { Component } from 'react';
import { AppGlobals, leaveRegistry, type SupportOnlineRef } from '@/core';
import { device } from '@/platform';
import { ChatPage } from './ChatPage';

interface SupportOnlineProps {
  width: number;
  height: number;
  /** Kept free below the page, for the tab bar. */
  paddingBottom?: number;
  valuePaddingTop?: number;
  /** Shown from the start, unless told otherwise. */
  initShow?: boolean;
  visibleBack?: boolean;
  /** What the owner does when the user goes back; the panel hides itself afterwards. */
  handleBack?(): void;
}

const notchPadding = 34;

/** Online support: a chat page of the main site under a header of the app's own. */
export class SupportOnline extends Component<SupportOnlineProps, { isShow: boolean }> implements SupportOnlineRef {
  override state = { isShow: this.props.initShow ?? true };

  override componentDidMount(): void {
    AppGlobals.Ref.SupportOnline = this;
  }

  override componentWillUnmount(): void {
    leaveRegistry('SupportOnline', this);
  }

  Show = (): void => {
    AppGlobals.HasNotch = device.hasNotch;
    this.setState({ isShow: true });
  };

  Hide = (): void => {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    this.setState({ isShow: false });
  };

  private readonly handleBack = (): void => {
    this.props.handleBack?.();
    this.Hide();
  };

  override render() {
    if (!this.state.isShow) return null;
    const { width, height, paddingBottom = 0, valuePaddingTop = 0, visibleBack } = this.props;
    const hasNotch = device.system === 'ios' && device.hasNotch;
    return (
      <ChatPage
        width={width}
        height={height}
        paddingTop={hasNotch ? notchPadding : valuePaddingTop}
        paddingBottom={paddingBottom}
        onBack={visibleBack ? this.handleBack : undefined}
      />
    );
  }
}
