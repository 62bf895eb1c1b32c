/** As Korean texts write them while the word before is unknown: behind a last consonant, and behind a vowel. */
const PARTICLES: Record<string, [closed: string, open: string]> = {
  '을(를)': ['을', '를'],
  '이(가)': ['이', '가'],
  '은(는)': ['은', '는'],
  '와(과)': ['과', '와'],
  '(으)로': ['으로', '로'],
  '(이)': ['이', ''],
};
const MARK = String.raw`을\(를\)|이\(가\)|은\(는\)|와\(과\)|\(으\)로|\(이\)`;
/** Quotes, brackets and marks of rich text may lie between the word and its particle. */
const BEHIND_WORD = new RegExp(String.raw`([\p{L}\p{N}])((?:<[^>]*>|[^\p{L}\p{N}<(])*)(${MARK})`, 'gu');

const [FIRST, LAST] = ['가', '힣'];
const ENDINGS = 28;
const RIEUL = 8;
/** As figures and Latin letters are read: 영, 일, 이, 삼 … end in these. */
const READ_AS: Record<string, number> = { 0: 1, 1: RIEUL, 3: 1, 6: 1, 7: RIEUL, 8: RIEUL, l: RIEUL, m: 1, n: 1, p: 1, k: 1, t: 1 };

/** The consonant with which a word ends, by its last letter; 0 for a vowel. */
function endingOf(letter: string): number {
  if (letter >= FIRST && letter <= LAST) return (letter.charCodeAt(0) - FIRST.charCodeAt(0)) % ENDINGS;
  return READ_AS[letter.toLowerCase()] ?? 0;
}

/** "여우을(를)" becomes "여우를". */
export function withParticles(text: string): string {
  return text.replace(BEHIND_WORD, (_, letter: string, between: string, particle: string) => {
    const ending = endingOf(letter);
    const isClosed = ending > 0 && !(particle === '(으)로' && ending === RIEUL);
    return letter + between + PARTICLES[particle]![isClosed ? 0 : 1];
  });
}
