import type { ComponentType } from 'react';
import { ButtonsSection } from './ButtonsSection';
import { CarouselSection } from './CarouselSection';
import { ChoiceSection } from './ChoiceSection';
import { ContentSection } from './ContentSection';
import { DialogsSection } from './DialogsSection';
import { FormSection } from './FormSection';
import { LoadingSection } from './LoadingSection';

/** Shown in this order; the name is also the one in the page's address. */
export const sections: Record<string, ComponentType> = {
  buttons: ButtonsSection,
  content: ContentSection,
  form: FormSection,
  choice: ChoiceSection,
  loading: LoadingSection,
  dialogs: DialogsSection,
  carousel: CarouselSection,
};
