import { useEffect, useRef, useState } from 'react';
import {
  AppGlobals,
  busy,
  type CodeAnswer,
  config,
  type SendMethod,
  type TextKey,
  type TokenRecord,
  tellText,
  tellUser,
  textOf,
} from '@/core';
import { logger, showAlert } from '@/platform';
import { ApiService, isOnline, startSession, useRuns } from '@/services';
import { words } from '../words';
import { digitsOf, faultOf, keepRequest, refusalOf, requestFor, waitOf } from './codeRequest';
import { useCountdown } from './useCountdown';

declare module '@/core/config' {
  interface Settings {
    /** For an account server that wants one password for all who sign in by phone; without it each account gets its own. */
    phoneAccountPassword?: string;
    /** An account for trying the app: this number gets no message, and this code signs it in. */
    testSignIn?: { phone: string; code: string; password: string };
  }
}

const lengthOfCode = 6;

/** The step in view, and the milliseconds until the one before it leaves. */
interface Place {
  step: 'phone' | 'code' | 'details';
  delay: number;
}

/** Changes the text of the busy card. */
type Say = (text: TextKey) => void;

/** One attempt to sign in, from the phone number to the session. */
export function useSignIn(onClose: () => void) {
  const [place, setPlace] = useState<Place>({ step: 'phone', delay: 700 });
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  const [method, setMethod] = useState<SendMethod>();
  const wait = useCountdown();
  /** How the first code of this attempt was sent. */
  const firstMethod = useRef<SendMethod>(undefined);

  const works = useRuns();
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);
  /** Once the attempt was closed its answers come to nobody: what waits for them ends there. */
  const whileOpen = async <Answer>(request: Promise<Answer>): Promise<Answer> => {
    const answer = await request;
    return isClosed.current ? new Promise<never>(() => {}) : answer;
  };

  /** Covers the steps until the work has ended, or the attempt was closed. The keyboard's own keys can still be pressed then. */
  const isWorking = useRef(false);
  const work = async (run: (say: Say) => Promise<void>) => {
    if (isWorking.current) return;
    isWorking.current = true;
    const rest = busy({ passesBack: true });
    works.begin(rest);
    try {
      await run(rest.say);
    } catch (error) {
      logger.error('Sign-in:', error);
      tellUser('ErrorInProcessing');
    }
    rest();
    isWorking.current = false;
  };

  const canSend = async () => {
    const online = await whileOpen(isOnline());
    if (!online) tellUser('Check_Network');
    return online;
  };

  const showCode = (number: string, answer?: CodeAnswer) => {
    setPhone(number);
    setMethod(requestFor(number)?.SendMethod);
    setChoosing(false);
    wait.start(answer && waitOf(answer));
    setPlace({ step: 'code', delay: 0 });
  };

  const takeAnswer = (number: string, answer: CodeAnswer) => {
    keepRequest(number, answer);
    setMethod(requestFor(number)?.SendMethod);
  };

  /** Asks how long an earlier code still holds. The server may send a new one instead. */
  const askTime = async (number: string) => {
    const answer = await whileOpen(ApiService.SendMessageOTP(number));
    if (answer?.Code !== 0 && answer?.Code !== 6) return;
    takeAnswer(number, answer);
    wait.start(waitOf(answer));
  };

  const requestCode = (text: string, again?: { method?: SendMethod }) =>
    work(async () => {
      const number = digitsOf(text);
      const fault = faultOf(number);
      if (fault) return tellUser(fault);
      if (!(await canSend())) return;
      if (number === config.testSignIn?.phone) return showCode(number);

      const answer = await whileOpen(
        again ? ApiService.ReSendMessageOTP(number, again.method ?? firstMethod.current) : ApiService.SendMessageOTP(number),
      );
      if (answer) takeAnswer(number, answer);
      if (answer?.Code === 0) {
        if (!again) firstMethod.current = answer.Obj?.SendMethod;
        return showCode(number, answer);
      }
      if (answer?.Code !== 6) return tellText(refusalOf(answer, AppGlobals.Language));
      const enter = () => {
        showCode(number);
        void askTime(number);
      };
      showAlert(textOf('Alert'), textOf('MessageSent'), [
        { text: textOf('EnterOTP'), onPress: enter },
        { text: textOf('Close') },
      ]);
    });

  const signIn = async (token: TokenRecord | null | undefined, say: Say) => {
    if (!token?.access_token) {
      return token?.error_description ? showAlert('', token.error_description) : tellUser('ErrorInProcessing');
    }
    if (!(await startSession(token, say))) tellText(words.needsNewCode[AppGlobals.Language]);
    if (!isClosed.current) onClose();
  };

  const checkCode = (typed: string) =>
    work(async (say) => {
      if (!(await canSend())) return;
      const test = config.testSignIn;
      if (test && phone === test.phone && typed === test.code) {
        return signIn(await whileOpen(ApiService.Login(test.phone, test.password)), say);
      }
      const request = requestFor(phone);
      const OTP = typed.length === lengthOfCode ? typed : '0';
      const answer = request && (await whileOpen(ApiService.CheckOTP({ ...request, OTP })));
      if (!answer) return tellUser('ErrorInProcessing');
      const { Code, Message, Obj } = answer;
      if (Code === 0 && Obj?.Code === 0) return signIn(Obj.Obj, say);

      const refuse = (text: string, button = { text: textOf('Close') }) => showAlert(textOf('Alert'), text, [button]);
      if (Code === 5 && Obj?.Code === 2) {
        const register = { text: textOf('RegisterAccount'), onPress: () => setPlace({ step: 'details', delay: 0 }) };
        return refuse(textOf('NoRegisterAccount'), register);
      }
      if (Code === 5 && Obj?.Code === 4) return refuse(textOf('loggingInOtherThreeDevices'));
      refuse((AppGlobals.Language === 1 ? Message : Obj?.Message) || Message || textOf('ErrorInProcessing'));
    });

  return {
    place,
    code,
    method,
    wait,
    isChoosing,
    setChoosing,
    requestCode: (text: string) => void requestCode(text),

    /** Every change of the field: the sixth digit sends the code. */
    typeCode(text: string): void {
      const digits = digitsOf(text).slice(0, lengthOfCode);
      if (digits === code) return;
      setCode(digits);
      if (digits.length === lengthOfCode) void checkCode(digits);
    },
    submitCode: () => void checkCode(code),

    resend(chosen?: SendMethod): void {
      setCode('');
      wait.start();
      void requestCode(phone, { method: chosen });
    },

    changeNumber(): void {
      setCode('');
      setPhone('');
      setPlace({ step: 'phone', delay: 0 });
    },

    signUp: (name: string, email: string, role: number) =>
      void work(async (say) => {
        if (!name) return tellUser('PleaseEnterYourName');
        if (!email) return tellUser('PleaseEnterYourMail');
        // Nobody needs to know it: accounts are entered by codes.
        const password = config.phoneAccountPassword || crypto.randomUUID();
        const answer = await whileOpen(ApiService.SignUp(name, phone, email, password, password, role));
        if (!answer) return tellUser('ErrorInProcessing');
        tellText(answer.Message);
        if (answer.Code === 1 && (await canSend())) await signIn(answer.Obj, say);
      }),
  };
}
