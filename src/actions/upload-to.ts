import { logUpload } from '@/messaging/analytics/content-events';
import { UPLOAD_TARGETS } from '@/messaging/analytics/names';
import { NavigationService } from '@/routes/navigation-service';

/** Opens the upload page for one of the person's own two collections. */
export function uploadTo(uploadFrom: 'portfolio' | 'vault') {
  logUpload(uploadFrom === 'portfolio' ? UPLOAD_TARGETS.PORTFOLIO : UPLOAD_TARGETS.VAULT);
  NavigationService.navigate('AWUploadWebView', { uploadFrom });
}
