/**
 * Lets TypeScript accept imports of stylesheets, which carry no types themselves.
 */
declare module '*.css';
