/** What a position of the catalogue without colours of its own takes. */
export const plainColors = { ColorBg: '#00aaec', ColorText: '#1F899C' };
export const libraryGround = '#D5F2FA';
