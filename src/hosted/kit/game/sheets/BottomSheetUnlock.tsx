/*
 * Renders the sheet on which a player agrees to a price or learns that the balance is too low.
 * useDecision holds the content and the waiting state, DecisionFrame puts picture, question or
 * result around the children given here, and the buttons lead back into cancel or confirm. For the
 * shortage in a game a single button remains, which looks like a confirm but cancels.
 */
import { Constants } from '../../constants';
import { CancelButton, ConfirmButton } from '../../popups/sheets/PillButtons';
import { amountOf } from '../prices';
import type { Price } from '../types';
import { Amount } from './Amount';
import { DecisionFrame } from './DecisionFrame';
import styles from './sheets.module.css';
import { type DecisionProps, useDecision } from './useDecision';

interface UnlockProps extends DecisionProps<Price> {
  lesson?: unknown;
  level?: unknown;
}

/** Asks whether points or diamonds are to be spent, or tells that there are too few. */
export function BottomSheetUnlock(sheet: UnlockProps) {
  const { decide, cancel, ...shown } = useDecision(sheet);
  const { title, message, data, showButtonControl, screenType, ...titles } = shown.content;
  const { buttonConfirmTitle = '', buttonCancelTitle = '' } = titles;

  const confirm = () => {
    // With a notice the sheet stays open and busy until the caller answers through the handler
    // that decide passes on. Without one it closes first, and lesson and level take the places of
    // data and handler in the callback, hence the cast.
    if (sheet.shouldShowNotice) return decide();
    sheet.close();
    (sheet.confirmCallback as ((answer: 'confirm', lesson: unknown, level: unknown) => void) | undefined)?.(
      'confirm',
      sheet.lesson,
      sheet.level,
    );
  };

  return (
    <DecisionFrame {...shown}>
      {title && <h2>{title}</h2>}
      <p>{message}</p>
      <div className={styles.amounts}>
        {(['point', 'diamond'] as const).map(
          (currency) =>
            amountOf(data?.[currency]) !== null && <Amount key={currency} currency={currency} amount={data?.[currency]} />,
        )}
      </div>
      {showButtonControl && (
        <div className={styles.buttons}>
          {screenType === Constants.Common.Popup_Enough_Coin_Type_Game ? (
            <ConfirmButton title={buttonCancelTitle} onPress={cancel} />
          ) : (
            <>
              <CancelButton title={buttonCancelTitle} onPress={cancel} />
              <ConfirmButton title={buttonConfirmTitle} onPress={confirm} />
            </>
          )}
        </div>
      )}
    </DecisionFrame>
  );
}
