import { config } from '@/core';
import { device, showAlert } from '@/platform';

/** What the support asks for. */
export const showVersion = (heading: 'IdDevice: ' | 'IdDevice\n'): void =>
  showAlert('', `${heading}${device.uniqueId}\nVersion-App: ${config.VersionApp}`);
