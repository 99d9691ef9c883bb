import { ChevronRight } from 'lucide-react';
import { useLanguage } from '@/app';
import type { NotificationCategory } from '@/app/types';
import { ColorIcon, type ColorIconName } from '@/img';
import { translateName } from '@/services';
import { ScaleButton } from '@/widgets/ScaleButton';
import styles from './CategoryList.module.css';

interface Props {
  categories: NotificationCategory[];
  onOpen(category: NotificationCategory): void;
}

export function CategoryList({ categories, onOpen }: Props) {
  const language = useLanguage();
  return (
    <ul className={styles.list}>
      {categories.map((category) => (
        <li key={category.TypeReference}>
          <ScaleButton className={styles.row} activeScale={0.98} onPress={() => onOpen(category)}>
            <ColorIcon name={category.ImageType as ColorIconName} className={styles.icon} />
            <span className={styles.title}>{translateName(category.Title, language)}</span>
            {category.MountUnRead > 0 && (
              <b className={styles.badge}>{category.MountUnRead > 99 ? '99+' : category.MountUnRead}</b>
            )}
            <ChevronRight className={styles.next} />
          </ScaleButton>
        </li>
      ))}
    </ul>
  );
}
