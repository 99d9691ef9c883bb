/*
 * Shows the picture of an entry from a data URL inside a section.
 */
import { useState } from 'react';
import { logger } from '@/platform';
import { Section } from './Section';

interface ImageSectionProps {
  /** A PNG picture in Base64. */
  data: string;
  /** What is to be seen. */
  label: string;
}

export function ImageSection({ data, label }: ImageSectionProps) {
  const [isBroken, setBroken] = useState(false);
  // Taking the image away leaves the section and its title standing, without the browser's sign
  // for a broken picture.
  const fail = () => {
    logger.warn('The picture of an entry cannot be read.', label);
    setBroken(true);
  };
  return (
    <Section title="Image" isPlain>
      {!isBroken && (
        <img src={`data:image/png;base64,${data}`} alt={label} style={{ display: 'block', width: '100%' }} onError={fail} />
      )}
    </Section>
  );
}
