/*
 * The first step of the sign-in: an animated welcome and one field for the phone number. The
 * number lives here as bare digits and goes out through onPressContinue, by the button or by
 * Enter; whether it is valid is decided there, not here.
 */
import { type CSSProperties, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { LineButton } from '../LineButton';
import { digitsOf } from './codeRequest';
import styles from './forms.module.css';
import { StepPanel, type StepPlace } from './StepPanel';

/**
 * One more than the 11 digits faultOf accepts, so a number that is too long gets its message
 * instead of being cut silently to a valid one.
 */
const mostDigits = 12;
/**
 * Staggers the letters: the fourth one, index 3, starts at 1500 + 50 * 3 = 1650 ms.
 */
const late = (delay: number) => ({ animationDelay: `${delay}ms` }) as CSSProperties;

export function InputPhoneForm({ onPressContinue, ...place }: StepPlace & { onPressContinue(phone: string): void }) {
  const language = useLanguage();
  const [phone, setPhone] = useState('');
  const welcome = UIStrings.Welcome[language];
  // Screen readers get the whole word from the label, as the single letters are hidden from them.
  const title = (
    <>
      <h2 aria-label={welcome}>
        {[...welcome].map((letter, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a letter is known by its place
          <span key={index} aria-hidden="true" className={styles.letter} style={late(1500 + 50 * index)}>
            {letter}
          </span>
        ))}
      </h2>
      <p className={styles.letter} style={late(2000)}>
        {UIStrings["You'reBackToPelorin"][language]}
      </p>
    </>
  );
  return (
    <StepPanel {...place} title={title}>
      <p>{UIStrings.PleaseEnterYourPhoneNumber[language]}</p>
      <input
        className={styles.phone}
        type="tel"
        inputMode="numeric"
        autoComplete="tel-national"
        enterKeyHint="go"
        aria-label={UIStrings.EnterPhoneNumberHere[language]}
        placeholder={UIStrings.EnterPhoneNumberHere[language]}
        value={phone}
        onChange={({ target }) => setPhone(digitsOf(target.value).slice(0, mostDigits))}
        onKeyDown={({ key }) => key === 'Enter' && place.isShown && onPressContinue(phone)}
      />
      <LineButton onPress={() => onPressContinue(phone)}>{UIStrings.Continue[language]}</LineButton>
    </StepPanel>
  );
}
