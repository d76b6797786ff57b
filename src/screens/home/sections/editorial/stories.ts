import { getEditorialURL, readPublishedFile } from '@/api/configuration-files';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

export interface Story {
  blogURL: string;
  thumbnailURL?: string;
  blogTitle: string;
  artistName?: string;
}

/** The published file. Its texts come in one language. */
export interface EditorialFile {
  title?: string;
  subTitle?: string;
  boldTitle?: boolean;
  /** No button without it. */
  buttonText?: string;
  /** The page that lists all stories. */
  buttonURL?: string;
  blogsData?: Story[];
}

export const loadStories = () => readPublishedFile<EditorialFile>(getEditorialURL());

export const openStory = ({ blogURL }: Story) =>
  NavigationService.navigate('EditorialWeb', { contentURL: blogURL, from: translate('from').discover });
