/** Columns of the catalogue's file. */
const state = 'StatusDown INTEGER, Status TEXT, Deleted INTEGER';

/**
 * One SQL column list for each table. HighScore holds at most one row for each pair of game and
 * level, whereas SendScore counts its own Id, so several scores of one level can wait side by
 * side.
 */
export const tables = {
  VersionIndentities: 'Id INTEGER PRIMARY KEY, Version REAL, StatusDown INTEGER',
  Images: `Id INTEGER PRIMARY KEY, FolderName TEXT, SizeFolder REAL, Version REAL, ${state}`,
  Dictionary: `Id INTEGER PRIMARY KEY, Name TEXT, FolderName TEXT, Url TEXT, Version REAL, SizeFolder REAL, ${state}`,
  Game: `Id INTEGER PRIMARY KEY, Name TEXT, ImageName TEXT, FolderName TEXT, Url TEXT, Version REAL, SizeFolder REAL, ${state}`,
  HighScore: 'IdGame INTEGER, IdLevel INTEGER, Score REAL, PRIMARY KEY (IdGame, IdLevel)',
  /** Every score that the server has still to accept. */
  SendScore: 'Id INTEGER PRIMARY KEY AUTOINCREMENT, IdGame INTEGER, IdLevel INTEGER, Score REAL, strSendScore TEXT',
};
