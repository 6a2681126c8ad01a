import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, normalizePath, type Plugin } from 'vite';

const at = (path: string) => normalizePath(fileURLToPath(new URL(path, import.meta.url)));
const shim = at('./simulator/shims/reactNative.ts');
const shimForApp = at('./simulator/shims/reactNativeForApp.ts');

/** The app's own files see a phone in `Platform`; the libraries go on seeing the web. */
const poseAsPhone: Plugin = {
  name: 'pose-as-phone',
  enforce: 'pre',
  resolveId(source, importer) {
    return source === shim && importer?.startsWith(at('./packages/')) ? shimForApp : null;
  },
};

/** Browsers have no way to set the safe areas that libraries read; the simulated phone gives them as variables. */
const phoneSafeAreas: Plugin = {
  name: 'phone-safe-areas',
  enforce: 'pre',
  transform: {
    filter: { code: /\(safe-area-inset-/ },
    handler: code => ({
      code: code.replace(/(?:env|\$\{getSupportedEnv\(\)\})\((safe-area-inset-[^)]+)\)/g, 'var(--$1)'),
      map: null,
    }),
  },
};

/** Covered screens keep their size, as on a phone: a list that lost it would forget its place. */
const sizeOfCoveredScreens: Plugin = {
  name: 'size-of-covered-screens',
  enforce: 'pre',
  transform: {
    filter: { id: /native-stack\/.*\/NativeStackView\.js$/ },
    handler(code) {
      const hide = "display: visible ? 'flex' : 'none'";
      if (!code.includes(hide))
        throw new Error(`The navigation library no longer hides screens by "${hide}"`);
      // Not "visible", which would show a screen inside a covered one.
      return code.replace(hide, "visibility: visible ? 'inherit' : 'hidden'");
    },
  },
};

export default defineConfig(({ mode }) => ({
  root: at('./simulator'),
  // An experimental port of the React Compiler. The phones' bundles and the unit tests use the original, which is slow.
  plugins: [poseAsPhone, phoneSafeAreas, sizeOfCoveredScreens, react({ compiler: true })],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: shim },
      // The drawing library looks for React Native's former package.
      {
        find: '@react-native/assets-registry/registry',
        replacement: 'react-native-web/dist/modules/AssetRegistry/index.js',
      },
    ],
    extensions: ['.web.tsx', '.web.ts', '.web.jsx', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'],
  },
  define: {
    __DEV__: JSON.stringify(mode !== 'production'),
    global: 'globalThis',
    'process.env.EXPO_OS': 'undefined',
    'process.env.QUORVIA_SETTINGS': JSON.stringify(process.env.QUORVIA_SETTINGS ?? ''),
  },
  // One bundle reaches the browser sooner than some 2,400 files.
  experimental: { bundledDev: true },
  server: { host: '127.0.0.1', port: 5173 },
  preview: {
    host: '127.0.0.1',
    port: 4173,
    strictPort: true,
    // The server would compress every response anew, once for each journey.
    headers: { 'Content-Encoding': 'identity' },
  },
  build: {
    outDir: at('./dist/web'),
    emptyOutDir: true,
    chunkSizeWarningLimit: 4000,
    rolldownOptions: { moduleTypes: { '.js': 'jsx' } }, // several libraries ship JSX in .js files
  },
}));
