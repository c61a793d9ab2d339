import type { RideConversation } from '@/api/records/rideConversation';
import { getMarkupText } from '../messages/readMarkup';

/** The last message in one line. Only system messages contain HTML. */
export function getPreview(messages: RideConversation['messages']): string {
  const [first, ...others] = messages ?? [];
  if (!first) return '';
  const latest = others.reduce(
    (latestYet, message) =>
      Date.parse(message.updated_at) > Date.parse(latestYet.updated_at) ? message : latestYet,
    first,
  );
  return latest.is_system ? getMarkupText(latest.message) : latest.message;
}
