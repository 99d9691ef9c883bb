import { type CSSProperties, useEffect, useState } from 'react';
import type { SheetContentProps } from '@/hosted/kit';
import { Slider } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import { setTextSize, type TextSizeName } from '../textSize';
import styles from './TextSizeSetting.module.css';

/** From left to right. */
const sizes: TextSizeName[] = ['Small', 'Medium', 'Large'];

/** Which size a touch means, by its place on the track in percent. */
export const sizeAt = (percent: number): TextSizeName => (percent >= 75 ? 'Large' : percent > 25 ? 'Medium' : 'Small');

/** How long the knob moves to its new place. */
const moveTime = 300;

/** Three sizes of all texts; the screens below the sheet take the new one once the knob is there. */
export function TextSizeSetting({ typeTextSize, close }: { typeTextSize: TextSizeName } & SheetContentProps) {
  const { actions, I18n } = useDictionary();
  const t = I18n.useTexts();
  const [size, setSize] = useState(typeTextSize);
  const percent = sizes.indexOf(size) * 50;

  useEffect(() => {
    setTextSize(size);
    const timer = setTimeout(actions.instruction.setTextSizeApp, moveTime, size);
    return () => {
      clearTimeout(timer);
      // Cut short by the next size, or by the end of the sheet.
      actions.instruction.setTextSizeApp(size);
    };
  }, [size, actions]);

  const sample = t('text_size_popup_text_instruction');
  return (
    <div className={styles.sheet}>
      <h2>{t('text_size_popup_title')}</h2>
      <p>{t('text_size_popup_desc')}</p>
      <p>{t('text_size_popup_instruction')}</p>
      <div className={styles.samples} aria-hidden="true">
        {sizes.map((name) => (
          <span key={name}>{sample}</span>
        ))}
      </div>
      <div className={styles.track} style={{ '--share': percent / 100, '--time': `${moveTime}ms` } as CSSProperties}>
        <i className={styles.knob} />
        <Slider label={t('setting_text_size')} step={50} value={percent} onChange={(place) => setSize(sizeAt(place))} />
      </div>
      <button type="button" onClick={() => close()}>
        {t('common_text_done')}
      </button>
    </div>
  );
}
