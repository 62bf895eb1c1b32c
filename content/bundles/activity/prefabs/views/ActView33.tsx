/*
 * Builds the green pass page with levels enabled, under the festival theme.
 */
import { themed } from '#content/parts/themed';
import { PassStation } from '#parts/Passes';

export default themed('festival', PassStation({ name: 'ActView33', title: '赛季战令', row: 'ActView33Comp', velvet: 'green', hasLevels: true }));
