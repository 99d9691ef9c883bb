/** Ways to sign in, as the server numbers them. Any other word means the phone number itself. */
const sources: Partial<Record<string, number>> = { facebook: 2, google: 3, apple: 4 };

/** What the server is sent to sign somebody in by a code. */
export const authenticationRequest = {
  sendOTP: (phoneNumber: string) => ({ phoneNumber }),
  login: (phoneNumber: string, source: string, otpCode: string, accessToken = '', firstName = '', lastName = '') => ({
    accessToken,
    otpCode,
    phoneNumber,
    source: sources[source] ?? 1,
    firstName,
    lastName,
  }),
};
