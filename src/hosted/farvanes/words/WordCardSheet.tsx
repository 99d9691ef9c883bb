/*
 * Shows a popup sheet that switches between the cards of a list and the editor for one word's
 * memo. The word being edited is the switch: set by a card's memo button, cleared when the editor
 * saves or goes back. The popup is opened through a plain function, so lists need no state of
 * their own for it.
 */
import { useState } from 'react';
import { I18n, PopupComponentManager } from '../farvanes';
import type { UnitVocab } from '../server/records';
import { Sheet, SheetFace } from '../widgets/Sheet';
import { MemoEditor } from './MemoEditor';
import { WordCardPager } from './WordCardPager';

interface WordCardSheetProps {
  data: UnitVocab[];
  /**
   * Counts in `data`, so a caller that filters its words must pass the filtered list.
   */
  initIndex: number;
  onRemoveFavorite?(id: number): void;
}

/** The cards of a list of words, and in their place the editor of a memo. */
function WordCardSheet({ data, initIndex, onRemoveFavorite }: WordCardSheetProps) {
  const t = I18n.useTexts();
  // Kept here because the pager isn't rendered while the editor is. When the cards return, the new
  // pager opens at this index, not at the first one.
  const [index, setIndex] = useState(initIndex);
  const [edited, setEdited] = useState<UnitVocab | null>(null);
  // Leads back to the cards without closing the sheet.
  const showCards = () => setEdited(null);
  return (
    <Sheet>
      <SheetFace shown={edited ? 'memo' : 'cards'}>
        {edited ? (
          <MemoEditor title={t('Add_Memo')} word={edited} onBack={showCards} onSave={showCards} />
        ) : (
          <WordCardPager
            data={data}
            initActiveIndex={index}
            onIndexChange={setIndex}
            onPressMemo={setEdited}
            onRemoveFavorite={onRemoveFavorite}
          />
        )}
      </SheetFace>
    </Sheet>
  );
}

/** Opens the cards at one of the words. */
export const showWordCards = (data: UnitVocab[], initIndex: number, onRemoveFavorite?: (id: number) => void): void =>
  PopupComponentManager.show(<WordCardSheet data={data} initIndex={initIndex} onRemoveFavorite={onRemoveFavorite} />);
