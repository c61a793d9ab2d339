import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';
import { Linking } from 'react-native';

/** What the server sent along with a notification. */
export type NotificationData = Record<string, unknown>;

/** The ways in which links reach the app. Listening ends with the function that it returns. */
export interface IncomingLinks {
  /** The link that started the app. */
  getLaunchLink(): Promise<string | null>;
  /** Whether the app was started for another screen than its first one. */
  isLedElsewhere(): Promise<boolean>;
  listenToLinks(listener: (url: string) => void): () => void;
  /** The notification whose tap started the app, or the last one tapped since. */
  getTappedNotification(): { id: string; data: NotificationData } | undefined;
  listenToTappedNotifications(listener: (data: NotificationData) => void): () => void;
}

const getData = ({ notification }: NotificationResponse): NotificationData =>
  // Notifications from elsewhere may come without.
  notification.request.content.data ?? {};

export const incomingLinks: IncomingLinks = {
  getLaunchLink: () => Linking.getInitialURL(),

  isLedElsewhere: async () => Boolean((await Linking.getInitialURL()) || getLastNotificationResponse()),

  listenToLinks(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  getTappedNotification() {
    const response = getLastNotificationResponse();
    return response ? { id: response.notification.request.identifier, data: getData(response) } : undefined;
  },

  listenToTappedNotifications(listener) {
    const subscription = addNotificationResponseReceivedListener((response) => listener(getData(response)));
    return () => subscription.remove();
  },
};
