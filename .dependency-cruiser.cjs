const pure = '^client/(config|core/utils/enum|proxy|rules|extension/(basecore|eventListener|i18n|log|stream))/';

/** The arrows of the house. A feature may use the framework, never the other way round. */
module.exports = {
  forbidden: [
    { severity: 'error', name: 'nothing-imports-host', from: { pathNot: '^(host|tests|tools)/' }, to: { path: '^host/' } },
    { severity: 'error', name: 'engine-knows-no-game', from: { path: '^engine/' }, to: { path: '^(client|host|content)/' } },
    {
      severity: 'error',
      name: 'pure-stays-pure',
      comment: 'Tables, messages and rules run in any process: no engine, no browser, no screens.',
      from: { path: pure, pathNot: '\\.test\\.ts$' },
      to: { path: '^(engine|client|host|content)/', pathNot: pure },
    },
    {
      severity: 'error',
      name: 'pure-draws-nothing',
      from: { path: pure, pathNot: '\\.test\\.ts$' },
      to: { path: 'node_modules/(pixi|@pixi)' },
    },
    {
      severity: 'error',
      name: 'framework-reaches-features-by-name',
      from: { path: '^client/(extension|core)/', pathNot: '\\.test\\.ts$' },
      to: { path: '^client/module/', dependencyTypesNot: ['type-only'] },
    },
    {
      severity: 'error',
      name: 'no-stairs-upwards',
      comment: 'Below the features, each floor stands on those under it: extension, core, pieces.',
      from: { path: '^client/(extension|core)/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^client/([^/]+\\.ts|pieces/)', dependencyTypesNot: ['type-only'] },
    },
    {
      severity: 'error',
      name: 'extension-stands-on-no-service',
      from: { path: '^client/extension/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^client/(core|config|rules)/', dependencyTypesNot: ['type-only'] },
    },
    {
      severity: 'error',
      name: 'host-uses-pure-client-only',
      from: { path: '^host/', pathNot: '\\.test\\.ts$' },
      to: { path: '^(engine|client)/', pathNot: pure },
    },
    {
      severity: 'error',
      name: 'content-uses-vocabulary-only',
      from: { path: '^content/', pathNot: '\\.test\\.ts$' },
      to: { path: '^(engine|client|host|tools)/', pathNot: [pure, '^engine/(prefab/|assets/Manifest)'], dependencyTypesNot: ['type-only'] },
    },
    {
      severity: 'error',
      name: 'no-rings-below-the-features',
      comment: 'A class list read at top level would be undefined in the production bundle.',
      from: { path: `${pure}|^client/(extension|core)/|^engine/` },
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      severity: 'error',
      name: 'features-do-not-hang-together',
      comment: 'One careless line at top level would stop the game from starting. Register with the other feature, or reach it by name.',
      from: { path: '^client/module/([^/]+)/' },
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] }, via: { path: '^client/module/(?!$1/)' } },
    },
    { severity: 'error', name: 'only-the-browser-plays-sound', from: { pathNot: '^(client|tests)/browser' }, to: { path: '@pixi/sound' } },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.mjs'] },
  },
};
