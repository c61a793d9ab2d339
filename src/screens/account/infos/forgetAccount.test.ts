import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { User } from '@/api/records/user';
import { applicationStore } from '@/core/applicationStore';
import { PublishRideStep, PublishRideType } from '@/core/store/publishingSlice';
import { forgetAccount } from './forgetAccount';

const mockDelete = jest.fn();
jest.mock('expo-file-system', () => {
  class MockFile {
    name: string;
    constructor(name: string) {
      this.name = name;
    }
    get extension() {
      return this.name.slice(this.name.lastIndexOf('.'));
    }
    delete() {
      mockDelete(this.name);
    }
  }
  const getFolder = (...names: string[]) => ({
    exists: true,
    list: () => names.map((name) => new MockFile(name)),
  });
  return {
    File: MockFile,
    Directory: function Directory() {
      return getFolder('photo.jpeg');
    },
    Paths: { document: getFolder('Velmaro-Facture-05-03-2024.pdf', 'mmkv.default') },
  };
});
jest.mock('expo-image', () => ({
  Image: { clearMemoryCache: async () => true, clearDiskCache: async () => true },
}));

test('removing an account deletes its data from the phone, and keeps that of other accounts', async () => {
  const state = applicationStore.getState;
  state().setProfile({ id: 1 } as User);
  state().setPublishRideDraftStepData({
    rideType: PublishRideType.Regular,
    stepId: PublishRideStep.Kind,
    data: { kind: 'objects' },
  });
  state().markRideAsSeen({ rideId: 7, userId: 1 });
  state().markRideAsSeen({ rideId: 7, userId: 2 });
  state().addRecentLocation({ id: 'home' } as GeocodedFeature);

  await forgetAccount(1);

  expect(state().drafts).toEqual({ regular: null, prePaid: null, 'regular-1': null, 'prePaid-1': null });
  expect(state()).toMatchObject({ recentLocations: [], seenRides: { 2: { 7: expect.any(Number) } } });
  expect(Object.keys(state().seenRides)).toEqual(['2']);
  expect(mockDelete.mock.calls.flat().sort()).toEqual(['Velmaro-Facture-05-03-2024.pdf', 'photo.jpeg']);
});
