import { ChevronRight } from 'lucide-react';
import type { NotificationPayload } from '@/app/types';
import { ColorIcon, type ColorIconName } from '@/img';
import { RichText } from '@/widgets/RichText';
import { ScaleButton } from '@/widgets/ScaleButton';
import styles from './NoticeList.module.css';
import { cleanTitle } from './noticeCategories';

interface Props {
  notices: NotificationPayload[];
  onOpen(notice: NotificationPayload): void;
}

export function NoticeList({ notices, onOpen }: Props) {
  return (
    <ul className={styles.list}>
      {notices
        .filter(({ Title, ContentNotification }) => Title || ContentNotification)
        .map((notice) => (
          <li key={notice.Id}>
            <ScaleButton
              className={styles.row}
              activeScale={0.98}
              data-watched={Number(notice.IsWatched) === 1 || undefined}
              onPress={() => onOpen(notice)}
            >
              <Picture notice={notice} />
              <span className={styles.text}>
                <RichText className={styles.title} html={cleanTitle(notice.Title)} />
                {notice.ContentNotification && <RichText className={styles.content} html={notice.ContentNotification} />}
              </span>
              <ChevronRight className={styles.next} />
            </ScaleButton>
          </li>
        ))}
    </ul>
  );
}

/** The notice's own picture, over the icon of its category. */
function Picture({ notice: { ImageUrl, ImageType } }: { notice: NotificationPayload }) {
  return (
    <span className={styles.picture}>
      <ColorIcon name={ImageType as ColorIconName} />
      {ImageUrl && <img src={ImageUrl} alt="" loading="lazy" onError={({ currentTarget }) => currentTarget.remove()} />}
    </span>
  );
}
