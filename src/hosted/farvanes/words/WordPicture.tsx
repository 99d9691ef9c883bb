import { LoadingImage } from '@/hosted/kit';
import { Mascot } from '@/img';
import type { UnitVocab } from '../server/records';
import { contentOf } from '../server/server';

/** A word without a picture of its own has Pelo's. */
export const WordPicture = ({ word: { image_url } }: { word: UnitVocab }) =>
  image_url ? (
    <LoadingImage address={contentOf(image_url)} resizeMode="contain" color="#4FBEDB" isRetried={false} />
  ) : (
    <Mascot pose="read" width="100%" height="100%" />
  );
