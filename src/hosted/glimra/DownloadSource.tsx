import { useEffect, useEffectEvent } from 'react';
import { logger } from '@/platform';
import { useAudio } from './AudioProvider';
import { databaseServices } from './databaseServices';

interface Props {
  onDone(): void;
  onError(error: unknown): void;
}

/** Runs the content-status step while it is shown. There is nothing to see. */
export function DownloadSource(props: Props) {
  const { stop } = useAudio();
  const run = useEffectEvent(async () => {
    stop();
    try {
      await databaseServices.acknowledge();
    } catch (error) {
      logger.error('Error downloadStatus: ', error);
      return props.onError(error);
    }
    props.onDone();
  });
  useEffect(() => void run(), []);
  return null;
}
