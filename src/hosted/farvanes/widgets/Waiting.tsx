/*
 * Passes a load's failure and retry to the shared waiting view, adding translated texts and the
 * course's colour.
 */
import { type Loading, Waiting as Plain } from '@/hosted/kit';
import { I18n } from '../farvanes';

/** In the course's own language. */
export function Waiting({ loading }: { loading: Pick<Loading<unknown>, 'isFailed' | 'retry'> }) {
  const t = I18n.useTexts();
  return <Plain loading={loading} color="#4FBEDB" texts={[t('Load_Failed'), t('Retry')]} />;
}
