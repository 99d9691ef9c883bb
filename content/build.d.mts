/**
 * Bundles the scripts and writes the static files into `outDir`, created if absent.
 */
export function buildContent(outDir: string, options?: { appOrigins?: string[] }): Promise<void>;
