import { runInAction } from 'mobx';
import { createReview } from '@/app/requests/reviews';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Request } from '@/domain/records/Request';
import { ReviewStoreClass } from './ReviewStore';

jest.mock('@/app/requests/reviews');

const ride = { id: 'ride', riderId: 'rider', shouldRiderReview: true } as Request;
const write = () => {
  const store = new ReviewStoreClass();
  store.setRating('negative');
  for (const tag of ['traffic', 'price', 'comfort', 'traffic', 'traffic'] as const) {
    store.setTag(tag);
  }
  store.setTag('price');
  return store;
};

beforeEach(() => runInAction(() => RequestStore.requestMap.replace([[ride.id, { ...ride }]])));

test('a review goes with its tags in the order of marking, and is asked for no more', async () => {
  const store = write();
  await store.submitReview(ride);
  expect(createReview).toHaveBeenCalledWith({
    requestId: 'ride',
    reviewerId: 'rider',
    comment: null,
    rating: 0,
    tags: ['traffic', 'comfort'],
  });
  expect(RequestStore.requestMap.get('ride')!.shouldRiderReview).toBe(false);
  expect(store.rating).toBeNull();
});

test('a review that was not sent stays as written', async () => {
  jest.mocked(createReview).mockRejectedValueOnce(new Error());
  const store = write();
  await expect(store.submitReview(ride)).rejects.toThrow();
  expect(RequestStore.requestMap.get('ride')!.shouldRiderReview).toBe(true);
  expect([store.rating, store.tags.get('comfort')]).toEqual(['negative', true]);
});

test('only another thumb takes the tags away', () => {
  const store = write();
  store.setRating('negative');
  expect(store.tags.size).toBe(3);
  store.setRating('positive');
  expect(store.tags.size).toBe(0);
});
