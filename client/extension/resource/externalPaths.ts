/** Assets that lie outside the bundles. The last one has no slash: it stands for every agreement. */
const EXTERNAL_PREFIXES = [
  'ext_ui/',
  'shuzhi/',
  'heroBust/',
  'fashion/',
  'model/',
  'model_bs/',
  'fairylandHero/',
  'userProto',
];

export function isExternal(path: string): boolean {
  return EXTERNAL_PREFIXES.some((prefix) => path.startsWith(prefix));
}
