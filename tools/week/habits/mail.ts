/*
 * Opens one unread letter per call, the first in the list, and answers false when none is left.
 */
import { ReadMail_Mail_C2S } from '#client/proxy/proto/MailProto';
import { isUnread, lettersOf } from '#host/module/mail/letters';
import type { Habit } from '#tools/week/Habit';

export const openLetters: Habit = {
  name: 'letters',
  act(guest) {
    const letter = lettersOf(guest.player).all.find(isUnread);
    return letter !== undefined && guest.ask(new ReadMail_Mail_C2S({ uuid: letter.uuid }));
  },
};
