/*
 * Draws a bottom sheet's content as buttons, in the order of a fixed table of rows. A press closes
 * the sheet and hands the row's number to the caller, who does the rest: nothing is picked or
 * loaded here.
 */
import { Camera, Eye, Image, type LucideIcon, X } from 'lucide-react';
import { ScaleButton } from '@/widgets';
import type { SheetContentProps } from '../types';
import styles from './ChooseImageBottomSheet.module.css';

export const TYPES_RESULT = { CAMERA: 1, PHOTO: 2, CANCEL: 3, VIEW_PROFILE: 4 } as const;

const rows: { result: number; caption: string; Icon: LucideIcon }[] = [
  { result: TYPES_RESULT.VIEW_PROFILE, caption: 'View Profile Picture', Icon: Eye },
  { result: TYPES_RESULT.CAMERA, caption: 'Take a picture', Icon: Camera },
  { result: TYPES_RESULT.PHOTO, caption: 'Select from gallery', Icon: Image },
  { result: TYPES_RESULT.CANCEL, caption: 'Cancel', Icon: X },
];

interface ChooseImageProps extends SheetContentProps {
  /** Offers to look at the present picture. */
  needShowProfile?: boolean;
  /**
   * Cancel is reported too, as 3, so a call doesn't mean that a picture was chosen.
   */
  callback?(choice: number): void;
}

/** Where a new picture of the user comes from. */
export function ChooseImageBottomSheet({ title, needShowProfile = false, callback, close }: ChooseImageProps) {
  return (
    <div className={styles.choice}>
      <h2>{title}</h2>
      {rows
        .filter(({ result }) => needShowProfile || result !== TYPES_RESULT.VIEW_PROFILE)
        .map(({ result, caption, Icon }) => (
          <ScaleButton
            key={result}
            onPress={() => {
              // Gets no `after`, so the choice is reported without waiting until the sheet is
              // gone.
              close();
              callback?.(result);
            }}
          >
            <Icon />
            {caption}
          </ScaleButton>
        ))}
    </div>
  );
}
