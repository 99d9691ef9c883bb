/** Flags and settings stand in the device's store as JSON. An absent one is null. */
export const parseJson = (text: string | null | undefined): unknown => (text == null ? null : JSON.parse(text));

/** Without the blank at its start; of two, the second stays. */
export const replaceFirstSpace = (text?: string): string | undefined => (text?.startsWith(' ') ? text.slice(1) : text);
