/*
 * Shows the logo and, where the settings hold a card, the publisher's name and contacts. The card
 * is looked up by the dictionary's name, and `contacts` decides which lines can appear and in
 * which order.
 */
import { ImageAssets, useDictionary } from '@/hosted/dictionary';
import { settingsOf } from '@/hosted/kit';
import { PageFrame } from '../PageFrame';
import styles from './About.module.css';
import { BrelLogo } from './BrelLogo';

/**
 * Merges the card into the shared settings type; this has no effect at run time.
 */
declare module '@/hosted/kit/settings' {
  interface HostedSettings {
    /** Who publishes the dictionary, and how to reach them. */
    publisherCard: { name: string } & Partial<Record<'address' | 'phone' | 'fax' | 'email' | 'website', string>>;
  }
}

/**
 * `as const` keeps the field names literal, so that they can index the card. A missing or empty
 * field gets no line: with just an email and a phone, the phone comes first.
 */
const contacts = [
  ['address', ImageAssets.ic_home_black],
  ['phone', ImageAssets.ic_phone_black],
  ['fax', ImageAssets.ic_printer_black],
  ['email', ImageAssets.ic_mail_black],
  ['website', ImageAssets.ic_website_black],
] as const;

/** The publisher's card. */
export function About() {
  const { I18n, name } = useDictionary();
  const t = I18n.useTexts();
  const { publisherCard: card } = settingsOf(name);
  return (
    <PageFrame discoName={t('about')} isStill>
      <div className={styles.card}>
        <BrelLogo />
        {card && (
          <address>
            <b>{card.name}</b>
            {contacts.map(
              ([field, Icon]) =>
                card[field] && (
                  <p key={field}>
                    <Icon aria-hidden="true" />
                    {card[field]}
                  </p>
                ),
            )}
          </address>
        )}
      </div>
    </PageFrame>
  );
}
