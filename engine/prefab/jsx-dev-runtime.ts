export { jsx as jsxDEV } from '#prefab/jsx-runtime';
