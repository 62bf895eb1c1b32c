/** The model of an animation of an opening scene. */
export const openingModel = (name: string): string => `guide/spine/${name}/${name}`;
