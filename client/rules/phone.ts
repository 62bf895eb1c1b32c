/** With or without the country's code. */
export function isPhoneNumber(text: string): boolean {
  return /^\+?\d{8,15}$/.test(text);
}
