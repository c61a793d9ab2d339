import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';
import { Linking } from 'react-native';

/** The payload of a push notification. */
export type NotificationData = Record<string, unknown>;

export interface TappedNotification {
  /** Includes the time of the notification, because the server can give several notifications the same identifier. */
  id: string;
  data: NotificationData;
}

/** Links and notifications that open the app. The `listenTo…` functions return a function that removes the listener. */
export interface IncomingLinks {
  /** The link that started the app. */
  getLaunchLink(): Promise<string | null>;
  /** Whether a link or a notification has started the app, which then opens on another screen than the first tab. */
  isLedElsewhere(): Promise<boolean>;
  listenToLinks(listener: (url: string) => void): () => void;
  /** The last notification that was tapped, including the one that started the app. */
  getTappedNotification(): TappedNotification | undefined;
  listenToTappedNotifications(listener: (tapped: TappedNotification) => void): () => void;
}

const describe = ({ notification: { request, date } }: NotificationResponse): TappedNotification => ({
  id: `${request.identifier} ${date}`,
  // Use an empty record for notifications without data, which the marketplace has not sent.
  data: request.content.data ?? {},
});

export const incomingLinks: IncomingLinks = {
  getLaunchLink: () => Linking.getInitialURL(),

  isLedElsewhere: async () => Boolean((await Linking.getInitialURL()) || getLastNotificationResponse()),

  listenToLinks(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  getTappedNotification() {
    const response = getLastNotificationResponse();
    return response ? describe(response) : undefined;
  },

  listenToTappedNotifications(listener) {
    const subscription = addNotificationResponseReceivedListener((response) => listener(describe(response)));
    return () => subscription.remove();
  },
};
