/*
 * Walks through the sign-in and profile actions of the game with one small form for each step.
 * Signing in and confirming an e-mail take two forms each, so the number and the address are kept
 * in state between sending and entering the code. The outcomes come back through callbacks and end
 * up as one line in the output.
 */
import { type FormEvent, useState } from 'react';
import { apps } from '../apps';

export const title = 'Profile';
export const only = 'Game';

const { Game } = apps;
const { auth, language } = Game.actions;

interface FieldProps {
  label: string;
  button: string;
  onSend(text: string): void;
}

const Field = ({ label, button, onSend }: FieldProps) => {
  // Without preventDefault the browser would submit the form and load the page anew. The field is
  // not controlled, so its text is read by the name "text" at the moment of sending; an empty
  // field sends an empty string.
  const send = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    onSend(String(new FormData(event.currentTarget).get('text')));
  };
  return (
    <form onSubmit={send}>
      <input name="text" aria-label={label} placeholder={label} />
      <button type="submit">{button}</button>
    </form>
  );
};

export function Part() {
  const [told, tell] = useState('');
  const [phone, setPhone] = useState('');
  const [email, setEmail] = useState('');
  // Makes a callback that already knows its subject. hear('Name')(false, 'Too long') tells "Name:
  // not done. Too long", and without a message the trim takes off the blank left at the end.
  const hear = (what: string) => (isDone: boolean, message?: unknown) =>
    tell(`${what}: ${isDone ? 'done' : 'not done'}. ${message ?? ''}`.trim());
  return (
    <>
      <Field
        label="Phone number"
        button="Sign in"
        onSend={(number) => {
          // Kept before the answer is known, because the form for the code needs the same number.
          setPhone(number);
          // The message comes fourth here but second in hear, so the two values between are
          // dropped.
          auth.loginWithPhoneNumber(number, (isDone, _kind, _number, message) => hear('Number')(isDone, message));
        }}
      />
      <Field
        label="Code by phone"
        button="Enter"
        onSend={(code) => auth.verifyOTP(phone, code, (isDone) => hear('Sign-in')(isDone))}
      />
      <Field label="Name" button="Rename" onSend={(name) => auth.submitProfile('firstName', name, hear('Name'))} />
      <Field
        label="E-mail"
        button="Send code"
        onSend={(address) => {
          // The code is checked against the address that was sent last, even if the field has been
          // edited since.
          setEmail(address);
          auth.sendVerifyCodeEmail(address, hear('Address'));
        }}
      />
      <Field label="Code by e-mail" button="Confirm" onSend={(code) => auth.verifyCodeEmail(email, code, hear('Code'))} />
      <button
        type="button"
        onClick={() => Game.showImagePicker({}, (_, __, picture) => picture && auth.updateAvatar(picture, hear('Picture')))}
      >
        New picture
      </button>
      <button type="button" onClick={() => language.changeLanguage('vi')}>
        Vietnamese
      </button>
      <output>{told}</output>
    </>
  );
}
