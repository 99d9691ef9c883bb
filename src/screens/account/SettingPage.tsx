/*
 * Draws the settings tab: a title band above rows with an icon, a label and a smaller second line.
 * Icons and press actions sit in a fixed table, while the texts are looked up on each render and
 * so follow the chosen language.
 */
import { Info, Languages } from 'lucide-react';
import { AppGlobals, ArrayLanguage, UIStrings, useLanguage } from '@/core';
import { ScaleButton, TabTitle } from '@/widgets';
import styles from './rows.module.css';
import { showVersion } from './versionFacts';

export interface Band {
  height: number;
  inset: number;
}

/**
 * A Title is the row's React key and also its key into UIStrings and `seconds`, so a new row needs
 * an entry in both.
 */
const arraySettingControl = [
  { Title: 'Change_language', url: Languages, press: () => AppGlobals.Ref.PopupLanguage?.show() },
  { Title: 'info_version_app', url: Info, press: () => showVersion('IdDevice\n') },
] as const;

export function SettingPage({ band }: { band: Band }) {
  const language = useLanguage();
  // Without a matching code this is undefined, and the language row then shows an empty second
  // line.
  const current = ArrayLanguage.find(({ code }) => code === language);
  const seconds = {
    Change_language: current && UIStrings[current.ISO_Code][language],
    info_version_app: `${UIStrings.Version[language]} Pelorin`,
  };
  return (
    <>
      <TabTitle {...band}>{UIStrings.Setting[language]}</TabTitle>
      <div className={styles.rows}>
        {arraySettingControl.map(({ Title, url: Icon, press }) => (
          <ScaleButton key={Title} className={styles.row} onPress={press}>
            <Icon />
            <span>
              <b>{UIStrings[Title][language]}</b>
              <small>{seconds[Title]}</small>
            </span>
          </ScaleButton>
        ))}
      </div>
    </>
  );
}
