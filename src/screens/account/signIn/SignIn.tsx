/*
 * Lays the three steps of the sign-in over a backdrop inside a popup. useSignIn holds the attempt
 * and names the step in view; the forms report back through its functions. All three forms stay
 * mounted, so a name or number typed in one survives a change of step and is lost only when the
 * popup goes.
 */
import { ArrowLeft } from 'lucide-react';
import { UIStrings, useHost, useLanguage } from '@/core';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import { InputPhoneForm } from './InputPhoneForm';
import { OTPForm } from './OTPForm';
import styles from './SignIn.module.css';
import { SignInBackdrop } from './SignInBackdrop';
import { SignUpInfoForm } from './SignUpInfoForm';
import { useSignIn } from './useSignIn';

/** A landscape of school things, and in front of it one step at a time. */
export function SignIn({ onClose }: { onClose(): void }) {
  const language = useLanguage();
  const top = useHost((state) => state.SafeAreaInsets.insets?.top ?? 0);
  // `place` is taken out so that the rest can be spread onto OTPForm as its props.
  const { place, ...attempt } = useSignIn(onClose);
  // Every panel gets the same delay, so the one that leaves and the one that enters keep time.
  const panel = (step: typeof place.step) => ({ isShown: place.step === step, delay: place.delay });
  return (
    <Popup onClose={onClose} ground={styles.ground} className={styles.dialog} aria-label={UIStrings.Login[language]}>
      <div className={styles.view}>
        <SignInBackdrop />
        <ScaleButton className={styles.back} style={{ top }} aria-label={UIStrings.Back[language]} onPress={onClose}>
          <ArrowLeft />
        </ScaleButton>
        <InputPhoneForm {...panel('phone')} onPressContinue={attempt.requestCode} />
        <OTPForm {...panel('code')} {...attempt} />
        <SignUpInfoForm {...panel('details')} onPressSignUp={attempt.signUp} />
      </div>
    </Popup>
  );
}
