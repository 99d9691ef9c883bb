/** The first catalogue, with which every device begins. */
export const version = { Id: 1, Version: 1 };

export const imagePack = { Id: 1, FolderName: '1', SizeFolder: 1, Version: 1 };

/** A book or game stands in a folder that is named by its id. */
export const bookOf = (Id: number, Name: string) => ({
  Id,
  Name,
  FolderName: String(Id),
  Url: 'index.html',
  Version: 1,
  SizeFolder: 1,
  Deleted: 0,
});

export const books = [bookOf(11, " Tom's farm"), bookOf(12, 'Market'), bookOf(14, 'Old toys')];

const gameNames = ['Find the animal', 'Count the ducks', 'Odd one out', 'Big and small', 'Listen and tap', 'What is missing?'];

/** With its picture, which lies in the picture pack. */
export const gameOf = (Id: number, name: string) => ({ ...bookOf(Id, name), ImgName: `${Id}.svg` });

export const games = gameNames.map((name, index) => gameOf(index + 1, name));
