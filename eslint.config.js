import tseslint from 'typescript-eslint';

const relativeImports = { group: ['./*', '../*'], message: 'Import by the names in package.json (#engine/…, #client/…).' };

export default tseslint.config(
  { ignores: ['build', 'state', 'node_modules'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      'no-restricted-imports': ['error', { patterns: [relativeImports] }],
      'prefer-const': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      // Decoders and event payloads are untyped where they arrive.
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_', caughtErrors: 'none' }],
      // Node trees are walked from an inner node outwards.
      '@typescript-eslint/no-this-alias': 'off',
      // Merging declarations is how components join the prefab vocabulary.
      '@typescript-eslint/no-empty-object-type': 'off',
      '@typescript-eslint/no-namespace': 'off',
      '@typescript-eslint/no-unsafe-declaration-merging': 'off',
    },
  },
);
