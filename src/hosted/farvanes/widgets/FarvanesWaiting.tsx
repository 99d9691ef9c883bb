/*
 * Hands a load's failure and retry to the shared waiting view, with translated texts and the
 * course's colour.
 */
import { type Loading, Waiting } from '@/hosted/kit';
import { I18n } from '../farvanes';

/** In the course's own language. */
export function FarvanesWaiting({ loading }: { loading: Pick<Loading<unknown>, 'isFailed' | 'retry'> }) {
  const t = I18n.useTexts();
  return <Waiting loading={loading} color="#4FBEDB" texts={[t('Load_Failed'), t('Retry')]} />;
}
