/** The one row of table `GeneralInfo`: the signed-in account and the place of the catalogue filter. */
export interface GeneralInfo {
  Id: number;
  IdAccount: string | null;
  Account: string | null;
  Password: string | null;
  FullName: string | null;
  Phone: string | null;
  IdGrade: number | null;
  IdSubject: number | null;
  IdSeries: number | null;
  IdSupplement: number | null;
  Email: string | null;
  RoleId: number | null;
  RoleName: string | null;
  AvartarName: string | null;
  AvartarUriLocal: string | null;
}
