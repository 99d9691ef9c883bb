// The settings of an installation. Those in this folder are the sandbox's; they show which keys there are.
import { readFileSync } from 'node:fs';
import { fail } from './fail.mjs';

/** What an installation may leave out. Some of it the sandbox has no use for either. */
const optional =
  /^(about|testSignIn|phoneAccountPassword|makerSite|FAQs|Privacy_Policy|hostedApps\.\w+(\.(storePage|crashReportAddress|publisherCard\.(?!name$).+))?)$/;

/** Installations were once asked for these, which nobody reads. */
const former = /^hostedApps\.(wordnook\.API_(URL|KEY)|brel\.(API_URL|TOKEN))$/;

const isServer = /^https?:\/\/[^/]+\/$/;

const isRecord = (value) => typeof value === 'object' && value !== null;

/** Every key that is missing, misspelt or of another kind than the sandbox's, in a sentence with its name. */
function findOddKeys(settings, sandbox, isHosted, path = '') {
  const missing = Object.keys(sandbox).filter((key) => !(key in settings) && !optional.test(path + key));
  return [
    ...missing.map((key) => `"${path}${key}" is missing.`),
    ...Object.entries(settings).flatMap(([key, value]) => {
      const name = path + key;
      if (!(key in sandbox)) {
        // An app may be left out, but none has another name than here.
        const isAllowed = former.test(name) || (path !== 'hostedApps.' && optional.test(name));
        return isAllowed ? [] : [`"${name}" is no setting.`];
      }
      if (isRecord(sandbox[key]))
        return isRecord(value) ? findOddKeys(value, sandbox[key], isHosted, `${name}.`) : [`"${name}" is no record.`];
      if (typeof value !== 'string') return [`"${name}" is no text.`];
      if (!/^https?:/.test(sandbox[key])) return [];
      // The app is served over HTTPS, and browsers let such a page ask no other server. This computer's is none to a phone.
      const isReached = value.startsWith('https://') || (!isHosted && /^http:\/\/localhost\b/.test(value));
      if (value && !isReached) return [`"${name}" must begin with https://.`];
      if (value && !URL.canParse(value)) return [`"${name}" is no address.`];
      // What stands behind an address is put right after it.
      if (isServer.test(sandbox[key]) && !value) return [`"${name}" is empty.`];
      if (isServer.test(sandbox[key]) && !value.endsWith('/')) return [`"${name}" must end with a slash.`];
      return key === 'API_URL' && value.endsWith('/') ? [`"${name}" must not end with a slash.`] : [];
    }),
  ];
}

const isOrigin = (text) => URL.canParse(text) && new URL(text).origin === text;

/** What is wrong with an installation's settings, a sentence each. */
export function findFaults(settings, sandbox) {
  const faults = findOddKeys(settings, sandbox, /^https:/.test(settings.appOrigin));
  for (const key of ['appOrigin', 'contentOrigin']) {
    if (typeof settings[key] === 'string' && !isOrigin(settings[key]))
      faults.push(`"${key}" must be an origin and nothing more, such as https://pelorin.example.`);
  }
  if (settings.appOrigin && settings.appOrigin === settings.contentOrigin)
    faults.push('"contentOrigin" must be another origin than "appOrigin", or lesson pages could read the user’s data.');
  return faults;
}

/** The settings in a file of the installation's own. Ends the program when something is wrong with them. */
export function readInstallation(file) {
  // Some editors begin a file with a mark that can't be seen.
  const read = (name) => JSON.parse(readFileSync(name, 'utf8').replace(/^\uFEFF/, ''));
  let faults;
  try {
    const { about: _, ...settings } = read(file);
    faults = findFaults(settings, read('settings.json'));
    if (faults.length === 0) return settings;
  } catch ({ message }) {
    faults = [message];
  }
  return fail([`${file} can’t be used:`, ...faults].join('\n'));
}
