/** What the account server answers to a sign-in. Success shows by the presence of `access_token`. */
export interface TokenRecord {
  access_token?: string;
  token_type?: string;
  /** Seconds. */
  expires_in?: number;
  IdAccount?: string | number;
  /** The phone number, for phone accounts. */
  UserLogin?: string;
  /** The server's reason when it refuses. */
  error_description?: string;
}

/** 1 an SMS, 2 a push message to a device where the account is signed in. */
export type SendMethod = 1 | 2;

/** Answer to the request for a one-time code. Code 0: sent; 6: an earlier one still holds; 14: no such phone number. */
export interface CodeAnswer {
  /** Missing when the request itself failed. */
  Code?: number;
  Message: string;
  Obj?: { TransactionId: string; SendMethod: SendMethod; TotalMilisecond: number } | null;
}

/** Answer to a typed one-time code. The outer message is Vietnamese, the inner one English. */
export interface CodeCheckAnswer {
  Code: number;
  Message: string;
  Obj?: { Code: number; Message: string; Obj?: TokenRecord | null } | null;
}

/** Code 1: the account was created. */
export interface SignUpAnswer {
  Code: number;
  Message: string;
  Obj?: TokenRecord | null;
}

export interface Profile {
  FullName: string | null;
  Phone: string | null;
  Email: string | null;
  Roles: { Id: number; Name: string }[];
  /** Begins with "~/", which stands for the main site's base address. */
  Avatar: string | null;
  ModifiedDate: string;
}
