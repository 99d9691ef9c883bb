/*
 * Shows the shared verb table under a titled frame whose back button pops this screen off the root
 * navigation.
 */
import { ScreenFrame, useDictionary, VerbTable } from '@/hosted/dictionary';
import styles from './Extra.module.css';

export function IrregularVerbs() {
  const { I18n, OrvoRootNavigation } = useDictionary();
  const t = I18n.useTexts();
  return (
    <div className={styles.page}>
      <ScreenFrame title={t('extra_title_irregular_verb')} backButtonVisiable onBack={() => OrvoRootNavigation.pop()} />
      <VerbTable />
    </div>
  );
}
