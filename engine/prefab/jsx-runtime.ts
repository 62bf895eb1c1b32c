export const jsx = (type: any, props: any) => ({ type, props });
export const jsxs = jsx;
export namespace JSX { export interface IntrinsicElements { node: any } }
