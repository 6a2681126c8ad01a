/** Two people on one machine need two ports, and a build for each. */
export const port = process.env.PORT ?? '4173';

const options = `--outDir ../dist/journeys-${port} --bypass-lock`;

export const buildSimulator = `npx vite build ${options}`;
export const serveSimulator = `npx vite preview ${options} --port ${port}`;
