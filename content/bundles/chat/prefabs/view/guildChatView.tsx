import { MiniChat } from '#parts/MiniChat';

/** What the guild talks about, on other screens. */
export default <MiniChat name="guildChatView" width={692} height={166} opacity={235} />;
