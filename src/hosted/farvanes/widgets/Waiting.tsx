import { LoadingIndicator } from '@/hosted/kit';
import { I18n } from '../farvanes';
import type { Loading } from '../useLoad';
import { GradientButton } from './GradientButton';
import styles from './Waiting.module.css';

/** In place of what isn't there yet: a spinner, or after a failure a sentence and a way to try again. */
export function Waiting({ loading: { isFailed, retry } }: { loading: Pick<Loading<unknown>, 'isFailed' | 'retry'> }) {
  const t = I18n.useTexts();
  if (!isFailed) return <LoadingIndicator color="#4FBEDB" />;
  return (
    <div className={styles.failed} role="alert">
      <p>{t('Load_Failed')}</p>
      <GradientButton colors={['#EFEEFA', '#D5D4FC']} color="#4E4CD4" onPress={retry}>
        {t('Retry')}
      </GradientButton>
    </div>
  );
}
