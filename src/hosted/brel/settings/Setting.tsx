import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function Setting() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('menu_setting')} canBackPelorin />;
}
