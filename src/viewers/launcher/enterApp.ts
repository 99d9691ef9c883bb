import { AppGlobals, type DataApp, type LibraryApp } from '@/core';

/** An app as the catalogue, the library or a notice describes it. */
export type AppRecord = DataApp | LibraryApp;

/** The app's record under the catalogue's names. The library and some notices have names of their own for the same things. */
export function toDataApp(record: AppRecord): DataApp {
  const known = record as Partial<DataApp> & { LinkApi?: string; ImageUrl?: string };
  const { Id = 0, IdBook = Id, IdLevelMaterial, IdLevelRUX, IdLevel, LinkApi, LinkAPI, ImageUrl, ImageURL } = known;
  return {
    ...known,
    Id: Id || IdBook,
    IdBook,
    IdLevelRUX: IdLevelMaterial || IdLevelRUX || IdLevel,
    IdLevel: IdLevel || IdLevelMaterial,
    LinkAPI: LinkApi || LinkAPI,
    ImageURL: ImageURL || ImageUrl,
  };
}

/** Where viewers find what is stored on the device. */
export const documentsPath = (): string => `${AppGlobals.Ref.PelorinMainSc?.Path ?? ''}/`;

/** Makes the app the one that viewers, hosted apps and the web client find open. Nothing of the app before is left. */
export function enterApp(app: DataApp): void {
  const { IdApplicationMg, IdLevelRUX: IdLevel, IdServerData, LinkAPI: BaseUrl } = app;
  Object.assign(AppGlobals.config, { AppInfo: app, BaseUrl, IdApplicationMg, IdLevel, IdServerData });
  AppGlobals.isDevice = true;
}
