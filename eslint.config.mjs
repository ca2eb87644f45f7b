/*
 * Lints the repository in layers: typed checks for TypeScript, Angular rules and import bans under
 * src, template checks for HTML, and a plain set with a few globals for .mjs scripts. A file
 * collects the settings of each entry whose globs match it, and the later entry wins where two set
 * the same rule. The import bans are constants, so that two entries can share them.
 */
import eslint from '@eslint/js';
import angular from 'angular-eslint';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';
import imports from './scripts/lint/imports.mjs';

const ionic = {
  regex: '^@ionic/angular(/standalone)?$',
  message: 'Import each component by its own path (@ionic/angular/ion-item), or all of them land in the first load.',
};
const icons = {
  regex: '^(@ionic/angular/ion-icon|ionicons)',
  message: 'Use qirana-icon: it is light, and each drawing (icons/close.svg) loads with the page that shows it.',
};
/**
 * Bans by imported name, not by module: DatePipe and formatDate are refused, AsyncPipe from the
 * same package passes.
 */
const formats = {
  regex: '^@angular/common$',
  importNamePattern: '^(format|Currency|Date|Decimal|Percent|TitleCase)',
  message: 'Use money, number, localizedDate and titleCase of src/components/pipes: they are Indonesian, and light.',
};
/**
 * Matches by prefix alone, so subpaths and every package under these scopes are caught too.
 */
const plugins = {
  regex: '^(@capacitor|@capgo|cordova-|onesignal)',
  message: 'Only src/platform talks to the phone.',
};

/**
 * Order matters: the src/platform entry must follow the src one, because its no-restricted-imports
 * replaces the earlier options instead of merging with them. A new ban meant for both places has
 * to be added to both lists.
 */
export default defineConfig(
  globalIgnores(['www/', 'android/', 'ios/', '.angular/', 'test-results/', 'playwright-report/']),
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  {
    files: ['**/*.ts'],
    extends: [eslint.configs.recommended, tseslint.configs.recommendedTypeChecked],
    plugins: { house: { rules: { imports } } },
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: {
      'house/imports': 'error',
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
      '@typescript-eslint/no-floating-promises': [
        'error',
        {
          allowForKnownSafeCalls: [
            { from: 'package', package: 'node:test', name: ['test', 'it', 'describe', 'suite'] },
          ],
        },
      ],
      '@typescript-eslint/unbound-method': 'off', // Validators.required
      '@typescript-eslint/restrict-template-expressions': ['error', { allowNumber: true }],
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      '@angular-eslint/component-class-suffix': 'off',
      'no-restricted-imports': ['error', { patterns: [ionic, icons, formats, plugins] }],
    },
  },
  {
    files: ['src/platform/**/*.ts'],
    rules: { 'no-restricted-imports': ['error', { patterns: [ionic, icons, formats] }] },
  },
  { files: ['src/**/*.html'], extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility] },
  {
    files: ['**/*.mjs'],
    extends: [eslint.configs.recommended],
    languageOptions: { globals: { console: 'readonly', process: 'readonly', URL: 'readonly', fetch: 'readonly' } },
  },
);
