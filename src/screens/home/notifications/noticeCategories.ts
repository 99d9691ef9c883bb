import type { NotificationCategory, NotificationPayload } from '@/core';
import type { ColorIconName } from '@/img';

interface CategoryRow extends Omit<NotificationCategory, 'MountUnRead'> {
  ImageType: ColorIconName;
}

/** The rows of the tab, in their order. A row without a list of kinds holds the notices of its own kind. */
const NotificationCategories: readonly CategoryRow[] = [
  { TypeReference: 2, Title: 'New_Series', ImageType: 'newSeries' },
  { TypeReference: 3, Title: 'New_App', ImageType: 'newApp' },
  { TypeReference: 5, Title: 'App_Updates', ImageType: 'update' },
  { TypeReference: 7, Title: 'Notification_Ratings', ImageType: 'rating' },
  { TypeReference: 12, Title: 'Notification_Homework', ImageType: 'homework', ListTypeReference: [12, 13, 14, 15] },
];

/** What a tap on a notice leads to, by its kind. Other kinds lead nowhere. */
const subjects: Record<number, 'app' | 'rating' | 'homework' | 'class' | undefined> = {
  3: 'app',
  5: 'app',
  7: 'rating',
  12: 'homework',
  13: 'homework',
  14: 'class',
  15: 'class',
};

export const subjectOf = ({ TypeReference }: NotificationPayload) => subjects[TypeReference];

type Kinds = Pick<NotificationCategory, 'TypeReference' | 'ListTypeReference'>;

export const kindsOf = ({ TypeReference, ListTypeReference }: Kinds): readonly number[] => ListTypeReference ?? [TypeReference];

export function noticesOf(category: Kinds, notices: readonly NotificationPayload[]): NotificationPayload[] {
  const kinds = kindsOf(category);
  return notices.filter(({ TypeReference }) => kinds.includes(Number(TypeReference)));
}

/** The rows, each with the number of notices that the user has not seen in its list. */
export const countUnseen = (notices: readonly NotificationPayload[]): NotificationCategory[] =>
  NotificationCategories.map((category) => ({
    ...category,
    MountUnRead: noticesOf(category, notices).filter(({ IsLoaded }) => !Number(IsLoaded)).length,
  }));

/** Some titles come with a mark at their ends. */
export const cleanTitle = (title: string | null | undefined): string => (title ?? '').replace(/^#/, '').replace(/#$/, '');
