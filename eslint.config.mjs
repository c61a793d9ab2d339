import eslint from '@eslint/js';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import globals from 'globals';
import tseslint from 'typescript-eslint';

/** The floors of the app, lowest first. A file imports from its own folder or from a lower floor. */
const FLOORS = [
  ['platform'],
  ['core', 'i18n'],
  ['api'],
  ['queries'],
  ['session'],
  ['components'],
  ['forms'],
  ['screens'],
  ['app'],
];

const floorRules = FLOORS.flatMap((folders, level) =>
  folders.map((folder) => {
    const outOfReach = FLOORS.slice(level)
      .flat()
      .filter((name) => name !== folder);
    return {
      files: [`src/${folder}/**/*.{ts,tsx}`],
      ignores: ['**/*.test.{ts,tsx}'],
      rules: {
        '@typescript-eslint/no-restricted-imports': [
          'error',
          {
            patterns: [
              ...(outOfReach.length > 0
                ? [
                    {
                      regex: `^(@|(\\.\\./)+)/?(${outOfReach.join('|')})(/|$)`,
                      allowTypeImports: true,
                      message: 'This folder is not on a lower floor.',
                    },
                  ]
                : []),
              {
                regex: '(^|/)(sandbox|e2e|scripts|testing)/',
                message: 'The app imports neither tests nor tools.',
              },
              {
                regex: '^date-fns$',
                allowTypeImports: true,
                message: "Import from the function's own file; this one brings all 300.",
              },
            ],
          },
        ],
      },
    };
  }),
);

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'ios', '.expo', 'test-results', 'playwright-report'] },
  eslint.configs.recommended,
  tseslint.configs.recommended,
  reactHooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: {
      'import-x/resolver-next': [
        createTypeScriptImportResolver({ extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js'] }),
      ],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
      'import-x/extensions': ['.ts', '.tsx'],
    },
    rules: {
      'import-x/no-cycle': 'error',
      // The React compiler silently skips components with syntax that it does not support.
      'react-hooks/todo': 'error',
      '@typescript-eslint/no-import-type-side-effects': 'error',
      'import-x/no-duplicates': ['error', { 'prefer-inline': true }],
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-console': 'error',
      'no-restricted-syntax': [
        'error',
        { selector: 'TSEnumDeclaration', message: 'Constants are objects or lists "as const".' },
        {
          selector:
            'JSXOpeningElement:has(> JSXAttribute[name.name="position"][value.value="absolute"]) > JSXAttribute[name.name=/^(width|height)$/][value.value=/%$/]',
          message: 'Set all edges: on phones, such a percentage leaves out the padding of the parent.',
        },
      ],
    },
  },
  ...floorRules,
  {
    files: ['sandbox/**', 'scripts/**', 'e2e/**', '*.{js,mjs,ts}'],
    languageOptions: { globals: globals.node },
    // Playwright's fixtures call a function named `use`, which is not a React hook.
    rules: { 'no-console': 'off', 'react-hooks/rules-of-hooks': 'off' },
  },
  {
    // Some tests load a module again to simulate a restart of the app.
    files: ['**/*.test.{ts,tsx}', 'jest.setup.js'],
    languageOptions: { globals: globals.jest },
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['**/*.js'],
    languageOptions: { sourceType: 'commonjs' },
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
