/*
 * Shows the phonetic symbols in two tabs, vowels and consonants, under a frame whose back button
 * pops the screen. Both lists share one play function, so a pressed sound takes the same path in
 * either tab.
 */
import { ScreenFrame, SoundList, TabSwitcher, useDictionary, useSymbolSounds } from '@/hosted/dictionary';
import { LoadingIndicator } from '@/hosted/kit';
import styles from './Extra.module.css';

export function Phonetic() {
  const { I18n, OrvoRootNavigation } = useDictionary();
  const t = I18n.useTexts();
  // While symbols is still empty, the loading indicator stands in for the tabs.
  const { symbols, play } = useSymbolSounds();
  return (
    <div className={styles.page}>
      <ScreenFrame title={t('extra_title_ipa')} backButtonVisiable onBack={() => OrvoRootNavigation.pop()} />
      {symbols ? (
        <TabSwitcher
          tabs={[{ title: t('extra_title_tab_vowel') }, { title: t('extra_title_tab_consonant') }]}
          renderTab={(index) => <SoundList data={index === 0 ? symbols.vowels : symbols.consonants} onPlaySound={play} />}
          contentStyle={{ borderRadius: '0 0 calc(20 * var(--px)) calc(20 * var(--px))' }}
        />
      ) : (
        <LoadingIndicator color="#fff" />
      )}
    </div>
  );
}
