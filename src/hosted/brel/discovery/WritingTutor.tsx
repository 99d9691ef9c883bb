/*
 * Lists the writing guides and opens the one that is pressed. The list is empty until the request
 * has answered.
 */
import { useEffect, useState } from 'react';
import { type AppendixRecord, useDictionary } from '@/hosted/dictionary';
import { DiscoveryFrame } from './DiscoveryFrame';
import styles from './WritingTutor.module.css';

export function WritingTutor() {
  const { actions, I18n, OrvoRootNavigation } = useDictionary();
  const t = I18n.useTexts();
  const [guides, setGuides] = useState<AppendixRecord[]>([]);
  useEffect(() => {
    actions.extra.getExtraDataByType('category_writing_tutor', setGuides);
  }, [actions]);
  // The whole record travels with the navigation under the name `item`, which WritingTutorDetail
  // reads back. It therefore needs no request of its own, but both sides must keep that name.
  return (
    <DiscoveryFrame discoName={t('extra_title_writing_tubor')}>
      <ul className={styles.guides}>
        {guides.map((item) => (
          <li key={item.id}>
            <button type="button" onClick={() => OrvoRootNavigation.push('WritingTutorDetail', { item })}>
              <b>{item.description_en}</b>
              {item.description_vi}
            </button>
          </li>
        ))}
      </ul>
    </DiscoveryFrame>
  );
}
