import { AppType, type DataApp } from '@/core';
import { helper } from '@/services';

interface OpenedBook {
  IdBook: number;
  IdLevel?: number;
  dataApp: Pick<DataApp, 'Type' | 'LinkAPI' | 'IdServerData'>;
}

const folders: Partial<Record<number, (book: OpenedBook) => string>> = {
  [AppType.PageBook]: ({ IdBook }) => `Content/DataEBook/Book${IdBook}/`,
  [AppType.Content]: ({ IdLevel, dataApp }) => `Content/HTML/${dataApp.IdServerData}/L${IdLevel}/`,
  [AppType.SlideBook]: ({ IdBook }) => `Content/MEV/App${IdBook}/`,
  [AppType.Workbook]: ({ IdBook }) => `Content/EWB/App${IdBook}/`,
  [AppType.StudentBook]: ({ IdBook }) => `Content/ESB/App${IdBook}/`,
};

/** Where the pictures of a book's pages lie. */
export const pathOf = (book: OpenedBook): string =>
  helper.getDomain(book.dataApp.LinkAPI, 'digitaldata') + (folders[book.dataApp.Type ?? 0]?.(book) ?? '');
