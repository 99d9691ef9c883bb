import { Component } from 'react';
import { hostActions } from '@/core';
import { ensureOnline } from '@/services';
import { SignIn } from './SignIn';

interface Props {
  /** Told whenever the dialog has closed. */
  refreshShown(): void;
}

/** The one way to sign in, over the whole screen. Each opening begins anew. */
export class LoginOTPDialog extends Component<Props, { isShown: boolean }> {
  override state = { isShown: false };

  show = async (): Promise<void> => {
    if (!(await ensureOnline())) return;
    hostActions.updateNotchTopBarColor('#046296');
    this.setState({ isShown: true });
  };

  hide = (): void => {
    this.setState({ isShown: false });
    hostActions.updateNotchTopBarColor('#D5F2FA');
    this.props.refreshShown();
  };

  override render() {
    return this.state.isShown && <SignIn onClose={this.hide} />;
  }
}
