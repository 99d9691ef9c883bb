/** Tells errors and rejected promises that nobody caught. Answers what ends the watch. */
export function onScriptError(listener: (error: unknown) => void): () => void {
  const error = (event: ErrorEvent) => listener(event.error ?? event.message);
  const rejection = (event: PromiseRejectionEvent) => listener(event.reason);
  window.addEventListener('error', error);
  window.addEventListener('unhandledrejection', rejection);
  return () => {
    window.removeEventListener('error', error);
    window.removeEventListener('unhandledrejection', rejection);
  };
}
