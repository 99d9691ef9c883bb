// The ports of one run. PORT moves all of them equally, so that several runs stand side by side.
import { fail } from './fail.mjs';

const usual = 3000;
/** The servers of a run listen up to 5610 above the app. */
const highest = 65535 - 5610;

export const port = Number(process.env.PORT || usual);
if (!Number.isInteger(port) || port < 1 || port > highest)
  fail(`PORT must be a whole number from 1 to ${highest}, as in PORT=3100 npm start.`);
const moved = port - usual;

/** The content origin may move on by itself up to `lastContent`; the sandbox begins after it. */
export const ports = { app: port, content: 8585 + moved, lastContent: 8599 + moved, control: 8600 + moved };

/** Moves the local addresses of the shipped settings to this run's ports. */
export const moveAddresses = (text) =>
  text.replace(/(localhost:)(8[56]\d\d)\b/g, (_, host, number) => host + (Number(number) + moved));
