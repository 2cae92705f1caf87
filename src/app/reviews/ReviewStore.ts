import { makeAutoObservable } from 'mobx';
import { createReview } from '@/app/requests/reviews';
import { RequestStore } from '@/app/rides/RequestStore';
import type { ReviewTag } from '@/domain/enumerations/ReviewTag';
import type { Request } from '@/domain/records/Request';
import { ReviewRating } from './ReviewRating';

/** The review that the rider is writing. */
export class ReviewStoreClass {
  rating: ReviewRating | null = null;
  /** Null until the rider types. */
  comment: string | null = null;
  /** In the order of marking. False: the rider took it back. */
  tags = new Map<ReviewTag, boolean>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setComment(comment: string): void {
    this.comment = comment;
  }

  /** Each rating has tags of its own, so another one begins without any. */
  setRating(rating: ReviewRating): void {
    if (rating === this.rating) return;
    this.tags.clear();
    this.rating = rating;
  }

  setTag(tag: ReviewTag): void {
    this.tags.set(tag, !this.tags.get(tag));
  }

  /** Failures reach the caller, and what the rider wrote stays. */
  async submitReview({ id, riderId }: Pick<Request, 'id' | 'riderId'>): Promise<void> {
    await createReview({
      requestId: id,
      reviewerId: riderId,
      comment: this.comment,
      rating: this.rating === ReviewRating.Positive ? 1 : 0,
      tags: [...this.tags].filter(([, isSet]) => isSet).map(([tag]) => tag),
    });
    await RequestStore.updateRequestOptimistically(id, { shouldRiderReview: false });
    this.clear();
  }

  clear(): void {
    this.rating = null;
    this.comment = null;
    this.tags.clear();
  }
}

export const ReviewStore = new ReviewStoreClass();
