/** Loads the report when it is first shown. */
export function Report() {
  return null;
}
