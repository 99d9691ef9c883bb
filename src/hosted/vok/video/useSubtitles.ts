import { useEffect, useState } from 'react';
import { logger } from '@/platform';
import { vok } from '../vok';

/** A film's file of subtitles: undefined until it has come, null if it can't be had. The film goes on without it. */
export function useSubtitles<File>(address: string | undefined): File | null | undefined {
  const [file, setFile] = useState<File | null>();
  useEffect(() => {
    if (!address) return setFile(null);
    vok.HttpRequest.fetchFile(address).then(
      (content) => setFile(content as File),
      (error) => {
        logger.warn('Subtitles:', error);
        setFile(null);
      },
    );
  }, [address]);
  return file;
}
