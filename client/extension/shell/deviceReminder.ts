/** Tells the player something while he looks at another page, by the means of his device. */
export interface DeviceReminder {
  /** Asks him whether the page may; it answers at once where he has said so before. */
  ask(answered: (isAllowed: boolean) => void): void;
  /** Speaks up in so many seconds. The result takes it back. */
  remind(seconds: number, text: string): () => void;
}

/** Phones let only installed pages speak up; null there, and wherever the browser knows no such thing. */
export function browserReminder(): DeviceReminder | null {
  if (!('Notification' in globalThis) || Notification.permission === 'denied' || /Android|iPhone|iPad/.test(navigator.userAgent)) return null;
  return {
    ask: (answered) => void Notification.requestPermission().then((answer) => answered(answer === 'granted')),
    remind(seconds, text) {
      // The clock of the game stands still while its page is hidden.
      const timer = setTimeout(() => {
        const notice = new Notification(document.title, { body: text, tag: text });
        notice.onclick = () => {
          window.focus();
          notice.close();
        };
      }, seconds * 1000);
      return () => clearTimeout(timer);
    },
  };
}
