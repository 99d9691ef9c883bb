/*
 * Shows the phonetic symbols in two tabs, vowels and consonants, each of which can be played. The
 * symbols and the playing state come from one hook above the tabs, so both lists share them.
 */
import { useState } from 'react';
import { SoundList, useDictionary, useSymbolSounds } from '@/hosted/dictionary';
import { LoadingIndicator } from '@/hosted/kit';
import { DiscoveryFrame } from './DiscoveryFrame';

export function Phonetic() {
  const t = useDictionary().I18n.useTexts();
  const { symbols, playing, play } = useSymbolSounds();
  // Must start as the key of the first tab. Any value but 'vowels' shows the consonants.
  const [shown, setShown] = useState('vowels');
  // Using the tab as key builds a new SoundList at each change, so nothing of the old list's own
  // state is carried over.
  return (
    <DiscoveryFrame
      discoName={t('extra_title_ipa')}
      tabData={[
        { key: 'vowels', name: t('extra_title_tab_vowel') },
        { key: 'consonants', name: t('extra_title_tab_consonant') },
      ]}
      onChangeTab={setShown}
      isStill
    >
      {symbols ? (
        <SoundList
          key={shown}
          data={shown === 'vowels' ? symbols.vowels : symbols.consonants}
          playing={playing}
          onPlaySound={play}
        />
      ) : (
        <LoadingIndicator />
      )}
    </DiscoveryFrame>
  );
}
