/*
 * Lists common first names for the chosen tab, each with its sound, its other forms and a remark.
 * Choosing a tab sets the category, which makes the effect ask for that list, and the answer goes
 * straight into state. The details of a name lie as JSON in its record's content and are read anew
 * by FirstName at each draw.
 */
import { useEffect, useState } from 'react';
import { type DiscoveryRecord, inOrder, useDictionary } from '@/hosted/dictionary';
import { parseJson } from '@/hosted/kit';
import styles from './CommonFirstName.module.css';
import { DiscoveryFrame } from './DiscoveryFrame';
import { type NameForms, spaced, variantsOf } from './nameForms';

/**
 * These values are at once the keys of the tabs and the argument of the request, so the cast in
 * onChangeTab holds only while the tabs use the same two.
 */
type Category = 'female_name' | 'male_name';

export function CommonFirstName() {
  const { actions, I18n } = useDictionary();
  const t = I18n.useTexts();
  const [category, setCategory] = useState<Category>('female_name');
  const [names, setNames] = useState<DiscoveryRecord[]>([]);
  useEffect(() => {
    actions.extra.getDataCommonFirstName(category, setNames);
  }, [actions, category]);
  return (
    <DiscoveryFrame
      discoName={t('extra_title_common_first_name')}
      tabData={[
        { key: 'female_name', name: t('female_names') },
        { key: 'male_name', name: t('male_names') },
      ]}
      onChangeTab={(key) => setCategory(key as Category)}
    >
      <ul className={styles.names}>
        {inOrder(names, (name) => (
          <FirstName data={name} />
        ))}
      </ul>
    </DiscoveryFrame>
  );
}

/** Its one other form stands beside it, several stand below. */
function FirstName({ data: { description_en, content } }: { data: DiscoveryRecord }) {
  // Content that yields nothing becomes an empty object, and the name is then drawn alone.
  const forms = parseJson<NameForms>(content) ?? {};
  const variants = variantsOf(forms);
  // A single form follows the name on its line and so needs a leading comma. Of several, which get
  // a paragraph of their own, the first has none. The no-break space keeps the closing slash from
  // wrapping onto a line by itself.
  const others = variants.map(([variant, phonetic], place) => (
    <span key={variant}>
      {(place > 0 || variants.length === 1) && ', '}
      <b>{variant}</b>
      {phonetic && ` / ${phonetic}\u00a0/`}
    </span>
  ));
  return (
    <li>
      <p>
        <strong>{description_en}</strong>
        {forms.phonetic && `  / ${spaced(forms.phonetic)}\u00a0/`}
        {others.length === 1 && others}
        {forms.description && <em> {forms.description}</em>}
      </p>
      {others.length > 1 && <p>{others}</p>}
    </li>
  );
}
