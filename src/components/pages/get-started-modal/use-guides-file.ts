import { useState } from 'react';

import { getGetStartedCarouselURL, readPublishedFile } from '@/api/configuration-files';
import { useRead } from '@/hooks/use-read';

import type { GuidesFile } from './guides';

let reading: Promise<GuidesFile> | undefined;

/** Shares one request: Home shows the guides in two places, which load them at the same time. */
function readGuides() {
  reading ??= readPublishedFile<GuidesFile>(getGetStartedCarouselURL()).finally(() => {
    reading = undefined;
  });
  return reading;
}

/** Undefined while it loads, an empty file if that fails. */
export function useGuidesFile(): GuidesFile | undefined {
  const [file, setFile] = useState<GuidesFile>();
  useRead('guides', readGuides, (read) => setFile(read ?? {}));
  return file;
}
