/*
 * Shows the notices of an opened category as rows of one height and passes the pressed notice to
 * onOpen. It keeps no state: a notice looks read as soon as the parent gives it with IsWatched
 * set.
 */
import type { NotificationPayload } from '@/core';
import { ColorIcon, type ColorIconName } from '@/img';
import { RichText, RowList } from '@/widgets';
import styles from './NoticeList.module.css';
import { cleanTitle } from './noticeCategories';
import { Row } from './Row';

interface Props {
  notices: NotificationPayload[];
  onOpen(notice: NotificationPayload): void;
}

/**
 * Notices with neither title nor content are left out, since their rows would have no text.
 * IsWatched goes through Number because it may be true, as markAll sets it, or 1; both count as
 * read.
 */
export function NoticeList({ notices, onOpen }: Props) {
  return (
    <RowList
      className={styles.list}
      rowHeight={100}
      items={notices.filter(({ Title, ContentNotification }) => Title || ContentNotification)}
      render={(notice) => (
        <Row className={`${styles.row} ${Number(notice.IsWatched) === 1 ? styles.watched : ''}`} onPress={() => onOpen(notice)}>
          <Picture notice={notice} />
          <span className={styles.text}>
            <RichText className={styles.title} html={cleanTitle(notice.Title)} />
            {notice.ContentNotification && <RichText className={styles.content} html={notice.ContentNotification} />}
          </span>
        </Row>
      )}
    />
  );
}

/** The notice's own picture, over the icon of its category. */
function Picture({ notice: { ImageUrl, ImageType } }: { notice: NotificationPayload }) {
  return (
    <span className={styles.picture}>
      <ColorIcon name={ImageType as ColorIconName} />
      {ImageUrl && (
        <img
          src={ImageUrl}
          alt=""
          loading="lazy"
          onError={({ currentTarget: { style } }) => {
            // A picture that fails to load is hidden, so that the category icon remains.
            style.visibility = 'hidden';
          }}
        />
      )}
    </span>
  );
}
