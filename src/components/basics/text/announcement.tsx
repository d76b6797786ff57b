import { Children, isValidElement, type ReactNode, useEffect } from 'react';

import { announceShown } from '@/platform/screen-reader';

interface AnnouncementProps {
  children: ReactNode;
}

export const wordsOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => (isValidElement<AnnouncementProps>(part) ? wordsOf(part.props.children) : part))
    .join('');

/** Says a text that has come into view, and each one that takes its place. */
export function Announcement({ children }: AnnouncementProps) {
  const words = wordsOf(children);
  useEffect(() => {
    if (words.trim()) announceShown(words);
  }, [words]);
  return null;
}
