import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function CommonFirstName() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('extra_title_common_first_name')} canBackPelorin />;
}
