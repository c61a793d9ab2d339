import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';
import { Linking } from 'react-native';
import type { IncomingLinks, NotificationData } from './types';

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
