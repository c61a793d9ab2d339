import type { User } from '@/api/records/user';
import { applicationStore } from '@/core/applicationStore';
import { PublishRideType } from '@/core/store/publishingSlice';
import { forgetKeptForms } from '@/forms/useKeptForm';
import { dropDocuments } from '@/platform/documents';
import { forgetUnsent } from '@/screens/conversations/outbox';
import { dropStrayPhotos } from '@/screens/publishing/drafts';
import { Image } from 'expo-image';

/** Deletes the data of a removed account from the device. Signing out keeps the data for the next sign-in. */
export async function forgetAccount(userId: User['id']): Promise<void> {
  Object.values(PublishRideType).forEach(applicationStore.getState().removePublishRideDraft);
  applicationStore.setState(({ seenRides: { [userId]: _seen, ...seenRides } }) => ({
    seenRides,
    recentLocations: [],
  }));
  forgetUnsent(userId);
  forgetKeptForms(userId);
  await Promise.allSettled([
    dropStrayPhotos(),
    dropDocuments(),
    Image.clearMemoryCache(),
    Image.clearDiskCache(),
  ]);
}
