/*
 * Lists the categories as rows with icon, translated title and unread badge, and hands the whole
 * category to onOpen when its row is pressed.
 */
import { type NotificationCategory, translateName, useLanguage } from '@/core';
import { ColorIcon, type ColorIconName } from '@/img';
import { badgeText } from '../badgeText';
import styles from './CategoryList.module.css';
import { Row } from './Row';

interface Props {
  categories: NotificationCategory[];
  onOpen(category: NotificationCategory): void;
}

/**
 * TypeReference is the key, so no two categories may share one; the rows from countUnseen keep to
 * that. A count of 0 draws no badge, and 120 shows as 99+.
 */
export function CategoryList({ categories, onOpen }: Props) {
  const language = useLanguage();
  return (
    <ul className={styles.list}>
      {categories.map((category) => (
        <li key={category.TypeReference}>
          <Row className={styles.row} onPress={() => onOpen(category)}>
            <ColorIcon name={category.ImageType as ColorIconName} className={styles.icon} />
            <span className={styles.title}>{translateName(category.Title, language)}</span>
            {category.MountUnRead > 0 && <b className={styles.badge}>{badgeText(category.MountUnRead)}</b>}
          </Row>
        </li>
      ))}
    </ul>
  );
}
