import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

const { easeInEaseOut } = LayoutAnimation.Types;
const folding = LayoutAnimation.create(100, easeInEaseOut, LayoutAnimation.Properties.opacity);

/** Content that the customer folds and unfolds; `mustShow` unfolds it once each time it is raised. */
export function useFolding(mustShow = false) {
  const [isOpen, setOpen] = useState(mustShow);
  const [wasRaised, setRaised] = useState(mustShow);
  if (mustShow !== wasRaised) {
    setRaised(mustShow);
    if (mustShow) setOpen(true);
  }
  const toggle = () => {
    LayoutAnimation.configureNext(folding);
    setOpen(!isOpen);
  };
  return { isOpen, toggle };
}
