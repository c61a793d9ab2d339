/** What the user can do next about the deal, under the newest message. */
export function ConversationFooter() {
  return null;
}
