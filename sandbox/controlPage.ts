export const controlPage = `<!doctype html><title>Sandbox</title><p>Sandbox</p>`;
