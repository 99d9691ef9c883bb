import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { brelConstants, brelFonts, ImageAssets, leaveDictionary, SearchBox, useDictionary } from '@/hosted/dictionary';
import { leaveField } from '@/hosted/kit';
import { settle } from '@/platform';
import { TypeStrip } from '../TypeStrip';
import styles from './CollectionFrame.module.css';

const { CollectionType: types } = brelConstants;
export type CollectionType = (typeof types)[keyof typeof types];

const labels = [
  { type: types.SAVE_WORDS, label: 'saved_words', widths: { vi: 140, en: 130 }, end: 'start' },
  { type: types.IMPORTANT_WORDS, label: 'important_words', widths: { vi: 175, en: 185 }, end: 'start' },
  { type: types.VISUAL_VOCABULARY_BUILDER, label: 'visual_vocabulary_builder', widths: { vi: 194, en: 200 }, end: 'end' },
] as const;

interface CollectionFrameProps extends SearchBarProps {
  type: CollectionType;
  collectionTypeChange(type: CollectionType): void;
  /** Of what is open; without it the kinds of collections can be chosen. */
  folderName?: string;
  /** An entry is open that lies in no folder. */
  isWordDetail: boolean;
  /** One step back inside the collections. */
  onBack(): void;
  paddingBottom?: number;
  children: ReactNode;
}

/** Title bar, kinds of collections, and a white panel. What is open goes back by an arrow of its own. */
export function CollectionFrame({
  type,
  collectionTypeChange,
  folderName,
  isWordDetail,
  onBack,
  paddingBottom,
  children,
  ...bar
}: CollectionFrameProps) {
  const { inLanguage } = useDictionary().I18n;
  const style = { '--light-italic': brelFonts.LightItalic, '--list-end': paddingBottom && `${paddingBottom}px` };
  const arrow = (label: string) => (
    <button type="button" className={styles.back} aria-label={label} onClick={onBack}>
      <ImageAssets.ic_back />
    </button>
  );
  return (
    <div className={styles.frame} style={style as CSSProperties} onPointerDown={leaveField}>
      <SearchBar {...bar} />
      {folderName === undefined ? (
        <TypeStrip labels={labels} selected={type} onSelect={collectionTypeChange} className={styles.types} />
      ) : (
        <div className={styles.place}>
          {arrow(inLanguage('Back', 'Quay lại'))}
          <h2>{folderName}</h2>
        </div>
      )}
      <main className={styles.panel}>
        {isWordDetail && arrow(inLanguage('Back to the list', 'Về danh sách'))}
        <div className={styles.content}>{children}</div>
      </main>
    </div>
  );
}

interface SearchBarProps {
  /** Of the search field. Without it nothing can be searched here, and the arrow that leaves the dictionary is there instead. */
  placeholder?: string;
  isSearching: boolean;
  /** The field opens, or closes and forgets its text. */
  onSearchToggle(isSearching: boolean): void;
  onSearchTextChange(text: string): void;
  /** Without it no folder can be made here. */
  handlePressAddTopic?(): void;
}

function SearchBar({ placeholder, isSearching, onSearchToggle, onSearchTextChange, handlePressAddTopic }: SearchBarProps) {
  const dictionary = useDictionary();
  const { DeviceUtils, I18n } = dictionary;
  const t = I18n.useTexts();
  const isOpen = isSearching && placeholder !== undefined;
  return (
    <header className={styles.bar} style={{ paddingTop: DeviceUtils.normalize(DeviceUtils.detachDevice(50, 25, 30)) }}>
      {isOpen ? (
        <SearchField placeholder={placeholder} onChange={onSearchTextChange} onLeft={() => onSearchToggle(false)} />
      ) : (
        <>
          {placeholder === undefined ? (
            <button type="button" aria-label={I18n.inLanguage('Back', 'Quay lại')} onClick={() => leaveDictionary(dictionary)}>
              <ImageAssets.ic_back className={styles.leave} strokeWidth={2.4} />
            </button>
          ) : (
            <button type="button" aria-label={t('menu_search')} onClick={() => onSearchToggle(true)}>
              <ImageAssets.ic_search />
            </button>
          )}
          <h1>{t('menu_collection')}</h1>
        </>
      )}
      {handlePressAddTopic && (
        <button type="button" className={styles.add} aria-label={t('add_topic_popup_title')} onClick={handlePressAddTopic}>
          <ImageAssets.ic_new_folder />
        </button>
      )}
    </header>
  );
}

interface SearchFieldProps {
  placeholder: string;
  onChange(text: string): void;
  /** The field was left with nothing in it. */
  onLeft(): void;
}

function SearchField({ placeholder, onChange, onLeft }: SearchFieldProps) {
  const field = useRef<HTMLElement>(null);
  useEffect(() => field.current?.querySelector('input')?.focus(), []);
  // Only as it comes up: it goes with a tap elsewhere, which has its own work to do.
  useLayoutEffect(() => settle(), []);
  return (
    <search
      ref={field}
      className={styles.field}
      onBlur={({ target, relatedTarget, currentTarget }) => {
        const isLeft = !currentTarget.contains(relatedTarget);
        if (isLeft && target instanceof HTMLInputElement && !target.value) onLeft();
      }}
    >
      <SearchBox placeHolderSearch={placeholder} onSearchChange={onChange} />
    </search>
  );
}
