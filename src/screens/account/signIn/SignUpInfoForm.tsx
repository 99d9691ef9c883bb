/*
 * The last step, for a number without an account: name, email and role are kept here until the
 * button hands them to onPressSignUp. Nothing is checked in this form; the receiver refuses an
 * empty name first, then an empty email.
 */
import { Mail, User } from 'lucide-react';
import { useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import { IconTextField } from '../IconTextField';
import { LineButton } from '../LineButton';
import { RoleControl } from '../roles';
import { field } from '../sizes';
import { StepPanel, type StepPlace } from './StepPanel';

/**
 * Has to be one of the ids in RoleControl's list, or no button would appear pressed at first.
 */
const parents = 3;

interface Props extends StepPlace {
  onPressSignUp(name: string, email: string, role: number): void;
}

/** Who the owner of a new number is. */
export function SignUpInfoForm({ onPressSignUp, ...place }: Props) {
  const language = useLanguage();
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  // Starts with a role, so onPressSignUp gets a number even if none was chosen.
  const [role, setRole] = useState<number>(parents);
  return (
    <StepPanel {...place} title={<h2>{UIStrings.YourInfo[language]}</h2>}>
      <p>{UIStrings.PleaseEnterYourInfo[language]}</p>
      <IconTextField {...field} icon={<User />} placeholder={UIStrings.EnterYourName[language]} value={name} callback={setName} />
      <IconTextField
        {...field}
        icon={<Mail />}
        placeholder={UIStrings.EnterYourMail[language]}
        value={email}
        callback={setEmail}
      />
      <RoleControl role={role} onChoose={setRole} />
      <LineButton onPress={() => onPressSignUp(name, email, role)}>{UIStrings.Save[language]}</LineButton>
    </StepPanel>
  );
}
