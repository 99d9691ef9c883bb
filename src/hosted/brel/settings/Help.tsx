import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function Help() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('help')} canBackPelorin />;
}
