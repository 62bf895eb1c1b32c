/*
 * Builds the blue pass page with no free track, under the festival theme.
 */
import { themed } from '#content/parts/themed';
import { PassStation } from '#parts/Passes';

export default themed('festival', PassStation({ name: 'ActView26', title: '登塔战令', row: 'ActView26Component', velvet: 'blue', hasFree: false }));
