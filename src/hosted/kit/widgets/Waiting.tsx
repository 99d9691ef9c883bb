import { ScaleButton } from '@/widgets';
import type { Loading } from '../useLoad';
import { LoadingIndicator } from './LoadingIndicator';
import styles from './Waiting.module.css';

interface WaitingProps {
  loading: Pick<Loading<unknown>, 'isFailed' | 'retry'>;
  /** Of the spinner. */
  color?: string;
  /** In the app's language. */
  texts?: readonly [failed: string, retry: string];
}

/** In place of what isn't there yet: a spinner, or after a failure a sentence and a way to try again. */
export function Waiting({
  loading: { isFailed, retry },
  color,
  texts: [failed, again] = ['This could not be loaded.', 'Try again'],
}: WaitingProps) {
  if (!isFailed) return <LoadingIndicator color={color} />;
  return (
    <div className={styles.failed} role="alert">
      <p>{failed}</p>
      <ScaleButton className={styles.again} onPress={retry}>
        {again}
      </ScaleButton>
    </div>
  );
}
