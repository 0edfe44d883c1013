/** Why the host cannot start, and what helps, in a line. */
export function whatToDo(error: unknown, port: string, folder: string): string {
  // A thrown value that is no Error, or an Error without a code, has an empty code and falls
  // through to the last line.
  const { code = '', message } = error instanceof Error ? (error as NodeJS.ErrnoException) : { message: String(error) }
  if (code === 'EADDRINUSE') return `Port ${port} is taken. Is the app open already? Else choose another: PORT=4174`
  if (code === 'ERR_SOCKET_BAD_PORT') return `PORT has to be a number up to 65535, not ${port}`
  // EACCES can come from the port or from the folder. Only the message tells which, so this check
  // has to stand before the folder's.
  if (code === 'EACCES' && message.includes('listen')) return `Port ${port} is not allowed. Choose another: PORT=4174`
  if (/^SQLITE_(?:CORRUPT|NOTADB)/.test(code)) {
    return `The books in ${folder} are damaged. Move books.sqlite and the files named like it away, and put a copy back`
  }
  // The system codes match whole, the SQLite ones by their beginning, so extended codes such as
  // SQLITE_CANTOPEN_ISDIR count too.
  if (/^E(?:ACCES|ROFS|PERM|NOTDIR|EXIST)$|^SQLITE_(?:READONLY|CANTOPEN)/.test(code)) {
    return `The folder ${folder} cannot be written. Choose another: BOOKS_FOLDER=/path/to/folder`
  }
  return `The app cannot start: ${message}`
}
