import { useEffect, useState } from 'react';
import { logger, network } from '@/platform';
import { vok } from '../vok';

/** A film's file of subtitles: undefined until it has come, null if it can't be had. The film goes on without it. */
export function useSubtitles<File>(address: string | undefined): File | null | undefined {
  const [file, setFile] = useState<File | null>();
  useEffect(() => {
    if (!address) return setFile(null);
    let isWanted = true;
    const take = (content: File | null) => isWanted && setFile(content as File);
    const ask = () =>
      vok.HttpRequest.fetchFile(address).then(
        (content) => take(content as File),
        (error) => {
          logger.warn('Subtitles:', error);
          take(null);
          network.afterBreak(() => isWanted && ask());
        },
      );
    void ask();
    return () => {
      isWanted = false;
    };
  }, [address]);
  return file;
}
