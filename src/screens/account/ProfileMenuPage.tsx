/*
 * Draws the menu of the profile tab: the header card and below it one row for each thing the user
 * can do. The rows come from a fixed list, filtered by whether there is a profile. A press only
 * reports the row's activity to the owner, which decides whether to open a page or ask about
 * signing out.
 */
import { ChevronRight, LogOut, type LucideIcon, Settings, UserRound } from 'lucide-react';
import { type GeneralInfo, type TextKey, UIStrings, useLanguage } from '@/core';
import { ScaleButton } from '@/widgets';
import { ProfileHeader } from './ProfileHeader';
import styles from './rows.module.css';

/**
 * `ProfileTab` uses these names as its state too, except `SHOW_LOGOUT`, which opens a question and
 * not a page.
 */
export type Activity = 'SHOW_SETTING' | 'SHOW_SETTING_ACCOUNT' | 'SHOW_LOGOUT';

interface MenuRow {
  Image: LucideIcon;
  /**
   * Key into `UIStrings`, looked up at render so that the row follows the language.
   */
  Title: TextKey;
  Activity: Activity;
  /** Offered only to who is signed in. */
  needsAccount?: boolean;
}

/**
 * Shown in this order. `Activity` is also the React key, so no two rows may share one.
 */
const listProfileTab: MenuRow[] = [
  { Image: Settings, Title: 'Setting', Activity: 'SHOW_SETTING' },
  { Image: UserRound, Title: 'Setting_Account', Activity: 'SHOW_SETTING_ACCOUNT', needsAccount: true },
  { Image: LogOut, Title: 'LogOut', Activity: 'SHOW_LOGOUT', needsAccount: true },
];

interface Props {
  profile: GeneralInfo | null;
  /** Of the tab, in pixels of the stage. */
  height: number;
  inset: number;
  onSignIn(): void;
  onPress(activity: Activity): void;
}

/** The first page of the tab: a card with the user, and where the tab leads. */
export function ProfileMenuPage({ profile, height, inset, onSignIn, onPress }: Props) {
  const language = useLanguage();
  // With a null profile only the settings row is left, as the other two need an account.
  return (
    <>
      <ProfileHeader profile={profile} height={height} inset={inset} onSignIn={onSignIn} />
      <div className={styles.rows}>
        {listProfileTab
          .filter(({ needsAccount }) => profile || !needsAccount)
          .map(({ Image, Title, Activity }) => (
            <ScaleButton
              key={Activity}
              className={styles.row}
              data-warning={Activity === 'SHOW_LOGOUT' || undefined}
              onPress={() => onPress(Activity)}
            >
              <Image />
              <b>{UIStrings[Title][language]}</b>
              <ChevronRight />
            </ScaleButton>
          ))}
      </div>
    </>
  );
}
