import { ReviewRating } from '@/app/reviews/ReviewRating';
import { st } from '@/app/texts/st';
import { ReviewTag } from '@/domain/enumerations/ReviewTag';

const COMMON_TAGS = [
  ReviewTag.AppExperience,
  ReviewTag.Comfort,
  ReviewTag.Driving,
  ReviewTag.Professionalism,
  ReviewTag.StopLocation,
  ReviewTag.Price,
  ReviewTag.TransitConnection,
];

const TAGS: Record<ReviewRating, ReviewTag[]> = {
  [ReviewRating.Positive]: [ReviewTag.AboveAndBeyond, ReviewTag.OnTime, ...COMMON_TAGS],
  [ReviewRating.Negative]: [
    ReviewTag.Traffic,
    ReviewTag.LateDriver,
    ReviewTag.BusyService,
    ReviewTag.NoShow,
    ...COMMON_TAGS,
  ],
};

export class ReviewHelper {
  static getTags(rating: ReviewRating | null): ReviewTag[] | null {
    return rating && TAGS[rating];
  }

  static getReviewDescription(rating: ReviewRating | null): string {
    const { positiveDescription, negativeDescription, reviewDescription } = st.screens.review;
    switch (rating) {
      case ReviewRating.Positive:
        return positiveDescription();
      case ReviewRating.Negative:
        return negativeDescription();
      default:
        return reviewDescription();
    }
  }
}
