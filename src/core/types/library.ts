/** An owned app as the library lists it. */
export interface LibraryApp {
  IdBook: number;
  Name: string;
  NameVn: string;
  Type: number;
  Version: number;
  ImageName: string;
  /** 0 not on the device, 1 ready, 2 to be fetched again. */
  HasData: number;
  TemplateForKOB: number | null;
  IdLevelMaterial: number;
  IdApplicationMg: number;
  LinkApi: string;
  ImageUrl: string;
  Dimension: { width: number; height: number };
  StarScore: number;
  /** 0 to 100. */
  Percent: number;
  [field: string]: unknown;
}

export interface LibraryCategory {
  IdCategory: number;
  Name: string;
  PriorityHome: number;
  Apps: LibraryApp[];
}
