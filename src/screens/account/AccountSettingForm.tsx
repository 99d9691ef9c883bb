/*
 * Lets a signed-in user change name, email, role and picture. The typed values live in this
 * component, while a new picture is held by the module `pickedPicture`, where `AvatarPicker` puts
 * it. Saving sends everything in one request, then writes the picture to the local database, and
 * only then tells the owner, which reloads the profile from what is stored.
 */
import { Mail, Phone, User } from 'lucide-react';
import { useEffect, useState } from 'react';
import { type GeneralInfo, tellText, tellUser, UIStrings, useLanguage } from '@/core';
import { logger } from '@/platform';
import { ApiService, DatabaseService, whileOnline } from '@/services';
import { TabTitle } from '@/widgets';
import styles from './AccountSettingForm.module.css';
import { AvatarPicker } from './AvatarPicker';
import { IconTextField } from './IconTextField';
import { LineButton } from './LineButton';
import { dropPicture, pickedPicture } from './pickedPicture';
import { RoleControl } from './roles';
import type { Band } from './SettingPage';
import { field } from './sizes';

interface Props {
  band: Band;
  profile: GeneralInfo;
  /** Called once the server has taken the changes. */
  handleUpdateAccount(): void;
}

/** The profile to be changed. The phone number is the account itself, and stays. */
export function AccountSettingForm({ band, profile, handleUpdateAccount }: Props) {
  const language = useLanguage();
  // The profile gives only the starting values: if it changes while the form is open, what was
  // typed stays. The empty string keeps the input controlled when the profile has no name.
  const [name, setName] = useState(profile.FullName ?? '');
  const [email, setEmail] = useState(profile.Email ?? '');
  const [role, setRole] = useState(profile.RoleId);
  const phone = profile.Phone ?? '';
  // What was picked in an earlier visit and not saved then is not saved now, unseen.
  useEffect(() => {
    // Dropped on arrival and again on leaving, as the picture is kept outside the component and
    // would outlive it.
    dropPicture();
    return dropPicture;
  }, []);

  const save = async () => {
    // Holds the text key of the first empty field, in the order name, phone, email, or else false.
    // With name and email both empty the user is asked for the name.
    const missing =
      (!name && 'PleaseEnterYourName') || (!phone && 'PleaseEnterYourPhoneNumber') || (!email && 'PleaseEnterYourMail');
    // Read once before any waiting, so the picture stored below is the one that was sent, even if
    // another is picked meanwhile.
    const picture = pickedPicture();
    const change = {
      FullName: name,
      Email: email,
      RoleId: role,
      AvartarName: picture?.Name,
      PathToAFile: picture?.Path,
      Type: picture?.Type,
    };
    // The check for empty fields sits inside the callback: with one missing no request goes out
    // and the answer is false. That keeps it apart from undefined, on which the save ends without
    // a word from here.
    const answer = await whileOnline(async () => !missing && ApiService.UpdateInfoAccountAndImage(change));
    if (answer === undefined) return;
    if (missing) return tellUser(missing);
    if (!answer) return tellUser('UpdateFails');
    // Any code but 1 is a refusal; the server's own message goes first, and the general text
    // stands in when that is empty.
    if (answer.code !== 1) return tellText(answer.message || UIStrings.UpdateFails[language]);
    if (picture) {
      const columns = [picture.Name, picture.Path];
      // Comes after the server's consent, so a refused change leaves the local row as it was, and
      // before the owner is told, because its reload reads this database.
      await DatabaseService.UpdateDataByQuery('UPDATE GeneralInfo SET AvartarName = ?, AvartarUriLocal = ?', columns);
    }
    handleUpdateAccount();
    tellUser('UpdateSuccess');
  };

  return (
    <>
      <TabTitle {...band}>{UIStrings.MyProfile[language]}</TabTitle>
      <div className={styles.form}>
        <AvatarPicker isEditable />
        <IconTextField {...field} icon={<User />} placeholder={UIStrings.YourName[language]} value={name} callback={setName} />
        <IconTextField
          {...field}
          icon={<Phone />}
          placeholder={UIStrings.PhoneNumber[language]}
          value={phone}
          keyboardType="decimal"
          editable={false}
        />
        <IconTextField {...field} icon={<Mail />} placeholder="Email" value={email} callback={setEmail} />
        <RoleControl role={role} onChoose={setRole} />
        <LineButton onPress={() => void save().catch((error) => logger.error('Profile:', error))}>
          {UIStrings.Complete[language]}
        </LineButton>
      </div>
    </>
  );
}
