/*
 * The step in which the one-time code is typed, or another one asked for. The code, the countdown
 * and the choice between the two views belong to the parent; this form keeps only a reference to
 * its input. Typing goes up through typeCode and comes back as `code`, which fills the cells. The
 * input exists only while the chooser is closed, hence the optional calls on the reference.
 */
import { type CSSProperties, useEffect, useRef } from 'react';
import { config, type SendMethod, UIStrings, useLanguage } from '@/core';
import { ScaleButton } from '@/widgets';
import { digitsOf } from './codeRequest';
import styles from './OTPForm.module.css';
import { StepPanel, type StepPlace } from './StepPanel';

interface Props extends StepPlace {
  code: string;
  /** How the code was sent, as far as it is known. */
  method: SendMethod | undefined;
  /**
   * `isOver` turns true one second after `left` has reached 0, so the resend button stays disabled
   * for that last second.
   */
  wait: { left: number; isOver: boolean };
  isChoosing: boolean;
  setChoosing(isChoosing: boolean): void;
  typeCode(text: string): void;
  submitCode(): void;
  /**
   * Without a method the code is asked for in the way the first one of this attempt was sent.
   */
  resend(method?: SendMethod): void;
  changeNumber(): void;
}

const cells = 6;
const bySms = 1;
/** The step before leaves first, then this one comes in. */
const slides = 600;
const picture = (name: string) => `${config.BaseUrlVerizizAzirivApi}Content/images/Mobile/OTP/${name}.png`;

/** Six cells over one field, which sends the code with its last digit. */
export function OTPForm({ code, method, wait, isChoosing, isShown, delay, ...on }: Props) {
  const language = useLanguage();
  const field = useRef<HTMLInputElement>(null);
  const { left, isOver } = wait;

  useEffect(() => {
    if (!isShown) return;
    // Focus waits until the panel has arrived: with a delay of 0 that is after 600 ms. Scrolling
    // is prevented because focusing a field that is still moving could shift the view.
    const timer = setTimeout(() => field.current?.focus({ preventScroll: true }), delay + slides);
    // A step that leaves before the timer fires must not pull the focus back to itself.
    return () => clearTimeout(timer);
  }, [isShown, delay]);

  // The keyboard would cover what the server has to say.
  const typeCode = (text: string) => {
    // Counts digits only, so a pasted "123 456" is complete, and more than six count as well
    // because the parent cuts the text later.
    if (digitsOf(text).length >= cells) field.current?.blur();
    on.typeCode(text);
  };
  // Reached by Enter, also with fewer than six digits; the parent decides what is sent then.
  const submit = () => {
    field.current?.blur();
    on.submitCode();
  };
  // An unknown method gets the same prompt as a code sent to the app.
  const prompt = method === bySms ? 'PleaseEnterVerificationCode' : 'PleaseEnterVerificationCodeSendToApp';
  return (
    <StepPanel isShown={isShown} delay={delay} title={<h2>{UIStrings.VerificationCode[language]}</h2>}>
      <p>{UIStrings[prompt][language]}</p>
      {isChoosing ? (
        <div className={styles.chooser} style={{ '--card': `url("${picture('bgResendOTP')}")` } as CSSProperties}>
          <button type="button" className={styles.option} onClick={() => on.resend()}>
            <img src={picture('reload')} width={32} height={32} alt="" />
            <b>{UIStrings.ResendCode[language]}</b>
            <span>{UIStrings.ReceiveNewOTP[language]}</span>
          </button>
          <button type="button" className={styles.option} onClick={() => on.resend(bySms)}>
            <i>SMS</i>
            <b>{UIStrings.SendSms[language]}</b>
            <span>{UIStrings.Receivemessageswithcode[language]}</span>
          </button>
        </div>
      ) : (
        <>
          <div className={styles.cells}>
            {Array.from({ length: cells }, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
              <span key={index} data-next={index === code.length || undefined}>
                {code[index]}
              </span>
            ))}
            <input
              ref={field}
              inputMode="numeric"
              autoComplete="one-time-code"
              enterKeyHint="go"
              aria-label={UIStrings.verification_code[language]}
              value={code}
              onChange={({ target }) => typeCode(target.value)}
              onKeyDown={({ key }) => key === 'Enter' && submit()}
            />
          </div>
          <div className={styles.buttons}>
            <ScaleButton onPress={on.changeNumber}>{UIStrings.change_phone_number[language]}</ScaleButton>
            <ScaleButton
              disabled={!isOver}
              onPress={() => {
                // Called without arguments on purpose: whatever is passed here would be taken as
                // the send method.
                on.resend();
                // The press may have moved the focus to the button; this brings it back to the
                // field, which the parent has emptied for the new code.
                field.current?.focus({ preventScroll: true });
              }}
            >
              {UIStrings.resendOTP[language]} ({left})s
            </ScaleButton>
          </div>
        </>
      )}
      <button type="button" className={styles.link} onClick={() => on.setChoosing(!isChoosing)}>
        {UIStrings.DidntReceiveOTP[language]}
      </button>
    </StepPanel>
  );
}
