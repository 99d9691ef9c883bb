import { ScreenFrame, useDictionary } from '@/hosted/dictionary';

export function WritingTutor() {
  const t = useDictionary().I18n.useTexts();
  return <ScreenFrame title={t('extra_title_writing_tubor')} canBackPelorin />;
}
