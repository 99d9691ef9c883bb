/** Shows the attachments of a post over the whole class. */
export function FullScreenManagement() {
  return null;
}
