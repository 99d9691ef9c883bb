/** Why a request failed. Empty where the user has been told, or needn't be. */
export const messageOf = (error: unknown): string => (error as Error).message;
