import type { IconPicture } from "@/core/theme/PictureSource";

/** A button below a card. */
export interface ObservableReviewActionButton {
  testID: string;
  title: string;
  /** What it does it to, for screen readers; absent while that is the answer. */
  subtitle?: string;
  icon: IconPicture["icon"];
  disabled?: boolean;
  /** It can be heard. */
  loading?: boolean;
  onPress(): void;
}
