import { OrderManagementTexts, textsOf } from '../../texts';
import type { Region } from '../region';
import type { CommonSection, MultiPart } from '../types/menu';
import type { CustomisationOptionSection } from '../types/product';
import { InternalTagType } from './constants';

/** The choice between the item alone and the meals offered with it. */
export function mealChoiceSection(
  commonSection: CommonSection,
  region: Region,
): CustomisationOptionSection {
  const { selectVuviItem, required } = textsOf(OrderManagementTexts, region);
  return {
    id: InternalTagType.VUVI,
    title: selectVuviItem,
    subTitle: required,
    isRequired: true,
    data: [],
    commonSection,
  };
}

/** One section for each part of a meal. Its id is its name, with its place when that is taken. */
export const mealPartSections = (meal: MultiPart | undefined): CustomisationOptionSection[] =>
  (meal?.multiPartSection ?? []).map((multipartSection, index, parts) => ({
    id: parts.slice(0, index).some(({ name }) => name === multipartSection.name)
      ? `${multipartSection.name} ${index + 1}`
      : multipartSection.name,
    title: multipartSection.name,
    isRequired: true,
    data: [],
    multipartSection,
  }));
