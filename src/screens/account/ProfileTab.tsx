/*
 * Runs the profile tab: it loads the profile, switches between the menu and its two pages, and
 * handles signing in and out. `load` shows the stored profile first and then asks the server; both
 * reach the screen through the shared host state, not through a return value. Saving the form,
 * signing in and signing out all end in `show`, which goes back to the menu and loads again. Refs
 * hold what must outlast redraws: the picture's address, the sign-in dialog and whether the tab is
 * still open.
 */
import { useEffect, useRef, useState } from 'react';
import { AppGlobals, hostActions, tellUser, UIStrings, useHost, whileBusy } from '@/core';
import { Backdrop } from '@/img';
import { lockPortrait, logger, showAlert, useBackHandler, useSettling } from '@/platform';
import { briefly, countUntakenResults, endSession, LogUserActivity, useRuns, whileOnline } from '@/services';
import { TopToolBar } from '@/widgets';
import { AccountSettingForm } from './AccountSettingForm';
import { type Activity, ProfileMenuPage } from './ProfileMenuPage';
import styles from './ProfileTab.module.css';
import { forgetPictures } from './pickedPicture';
import { refreshProfile, showStoredProfile } from './profile';
import { SettingPage } from './SettingPage';
import { LoginOTPDialog } from './signIn/LoginOTPDialog';
import { words } from './words';

interface Props {
  height: number;
  paddingBottom: number;
  valuePaddingTop: number;
}

/** The tab "Me": who is signed in, and what they can change. */
export function ProfileTab({ height, paddingBottom, valuePaddingTop }: Props) {
  const profile = useHost((state) => state.generalInfo.generalInfo);
  // `DEFAULT` is the menu itself.
  const [showActivity, setActivity] = useState<'DEFAULT' | Exclude<Activity, 'SHOW_LOGOUT'>>('DEFAULT');
  const signIn = useRef<LoginOTPDialog>(null);
  /** Address of the profile picture, as long as the tab is open. */
  const picture = useRef<string | null>(null);
  const runs = useRuns();
  // Read by `load`, which may be called after the tab has closed, for instance by a save that
  // ended late.
  const isOpen = useRef(false);

  /** What the device knows shows at once; the server's news may take as long as they like. */
  const load = async () => {
    if (!isOpen.current) return;
    // Made anew for each load, so that an answer arriving after a later load began can be told
    // from a current one.
    const isOld = runs.begin();
    lockPortrait();
    void LogUserActivity.sendLogActivity();
    void LogUserActivity.sendLogException();
    try {
      await whileBusy(async () => {
        // Awaited before the server is asked, so that older stored data can't overwrite its news.
        await showStoredProfile();
        const news = refreshProfile(picture.current, isOld).then((address) => {
          // An outdated run must not put its address over that of a newer one.
          if (!isOld()) picture.current = address;
        });
        // News that can't be used change nothing about who is signed in.
        await briefly(news.catch((error) => logger.error('Profile:', error)));
      });
    } catch (error) {
      logger.error('Profile:', error);
      // Reached when the stored profile can't be shown: the tab then offers to sign in.
      hostActions.updateGeneralInfo(null);
    }
  };
  const show = async () => {
    setActivity('DEFAULT');
    await load();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every visit of the tab
  useEffect(() => {
    isOpen.current = true;
    // Lets other code bring the tab back to its menu with fresh data; taken away on leaving, so
    // that nobody calls a closed tab.
    AppGlobals.Ref.ProfileTab = { show };
    void load();
    return () => {
      isOpen.current = false;
      AppGlobals.Ref.ProfileTab = null;
    };
  }, []);

  const goBack = () => {
    setActivity('DEFAULT');
    return true;
  };
  // Registered only while a page covers the menu; on the menu itself this tab takes no press of
  // Back.
  useBackHandler(goBack, { isOn: showActivity !== 'DEFAULT' });
  useSettling(showActivity);
  // The rows of the menu come and go with the account.
  useSettling(profile !== null);

  const signOut = async () => {
    try {
      // Without a true answer nothing is cleared, and the user stays signed in on this screen.
      if (!(await endSession())) return;
    } catch (error) {
      logger.error('Sign-out:', error);
      return tellUser('ErrorInProcessing');
    }
    // Forgotten before the reload, because `load` hands this address to `refreshProfile` and it
    // belongs to the account just left.
    picture.current = null;
    // The session has ended by now, so a failure here is logged and the tab still reloads.
    await forgetPictures().catch((error) => logger.error('Profile picture:', error));
    await show();
  };

  const askSignOut = async () => {
    // Results the server hasn't taken are counted before the question, so that it can name the
    // loss. With 3 of them a line about 3 results is added, with 0 none; undefined means there was
    // no count, and the question isn't asked.
    const lost = await whileOnline(countUntakenResults, 'Warning', 'Warning_Offline');
    if (lost === undefined) return;
    const language = AppGlobals.Language;
    const loss = lost > 0 ? `\n${words.losesResults[language](lost)}` : '';
    showAlert(UIStrings.Confirm[language], UIStrings.Confirm_Logout[language] + loss, [
      { text: UIStrings.Cancel[language], style: 'cancel' },
      { text: 'OK', onPress: () => void signOut() },
    ]);
  };

  const onPressProfileChildTab = (activity: Activity) => {
    // Signing out never becomes the shown activity, so the menu stays behind the question.
    if (activity === 'SHOW_LOGOUT') void askSignOut();
    else setActivity(activity);
  };

  // The toolbar and the titles of both pages get the same height, which keeps them in line: a tab
  // of 800 gives a band of 120.
  const band = { height: 0.15 * height, inset: valuePaddingTop };
  return (
    <main className={styles.tab}>
      <Backdrop scene="plain" className={styles.ground} />
      <TopToolBar
        showBtnBack={showActivity !== 'DEFAULT'}
        showActivity={goBack}
        viewHHeader={band.height}
        valuePaddingTop={valuePaddingTop}
      />
      <div className={styles.page} style={{ paddingBottom }}>
        {/* It stays, so that the way back leads to the row that was pressed. */}
        <div className={styles.menu} hidden={showActivity !== 'DEFAULT'}>
          <ProfileMenuPage
            profile={profile}
            height={height}
            inset={valuePaddingTop}
            onSignIn={() => void signIn.current?.show()}
            onPress={onPressProfileChildTab}
          />
        </div>
        {showActivity === 'SHOW_SETTING' && <SettingPage band={band} />}
        {showActivity === 'SHOW_SETTING_ACCOUNT' && profile && (
          <AccountSettingForm band={band} profile={profile} handleUpdateAccount={() => void show()} />
        )}
      </div>
      <LoginOTPDialog ref={signIn} refreshShown={() => void show()} />
    </main>
  );
}
