import { Children, isValidElement, type ReactNode, useEffect } from 'react';

import { announceShown } from '@/platform/screen-reader';

interface AnnouncementProps {
  children: ReactNode;
}

export const wordsOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => (isValidElement<AnnouncementProps>(part) ? wordsOf(part.props.children) : part))
    .join('');

/** Announces its text to screen readers when it appears and whenever it changes. */
export function Announcement({ children }: AnnouncementProps) {
  const words = wordsOf(children);
  useEffect(() => {
    if (words.trim()) announceShown(words);
  }, [words]);
  return null;
}
