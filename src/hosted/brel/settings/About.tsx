import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function About() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('about')} canBackPelorin />;
}
