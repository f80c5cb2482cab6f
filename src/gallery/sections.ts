import type { ComponentType } from 'react';

import { ArtworkSection } from './ArtworkSection';
import { ButtonsSection } from './ButtonsSection';
import { CarouselSection } from './CarouselSection';
import { ChoiceSection } from './ChoiceSection';
import { ContentSection } from './ContentSection';
import { DialogsSection } from './DialogsSection';
import { FeedbackSection } from './FeedbackSection';
import { FormSection } from './FormSection';
import { HeaderSection } from './HeaderSection';
import { LoadingSection } from './LoadingSection';
import { MealSection } from './MealSection';
import { OrderSection } from './OrderSection';
import { RestaurantSection } from './RestaurantSection';

/** Shown in this order; the name is also the one in the page's address. */
export const sections: Record<string, ComponentType> = {
  buttons: ButtonsSection,
  content: ContentSection,
  form: FormSection,
  choice: ChoiceSection,
  header: HeaderSection,
  feedback: FeedbackSection,
  dialogs: DialogsSection,
  carousel: CarouselSection,
  order: OrderSection,
  meal: MealSection,
  restaurant: RestaurantSection,
  loading: LoadingSection,
  artwork: ArtworkSection,
};
