import { Image } from 'lucide-react';
import { useState } from 'react';
import styles from './QuestionPicture.module.css';

/** Shown whole. Until it is there, and where it is missing, something stands in for it. */
export function QuestionPicture({ address, className = '' }: { address?: string; className?: string }) {
  const [shown, setShown] = useState<string>();
  return (
    <span className={`${styles.picture} ${className}`}>
      {shown !== address && <Image strokeWidth={1.2} />}
      <img src={address} alt="" draggable={false} hidden={shown !== address} onLoad={() => setShown(address)} />
    </span>
  );
}
