import { logUpload } from '@/messaging/analytics/content-events';
import { UPLOAD_TARGETS } from '@/messaging/analytics/names';
import { NavigationService } from '@/routes/navigation-service';

/** Opens the upload page for the portfolio or the vault. */
export function uploadTo(uploadFrom: 'portfolio' | 'vault') {
  logUpload(uploadFrom === 'portfolio' ? UPLOAD_TARGETS.PORTFOLIO : UPLOAD_TARGETS.VAULT);
  NavigationService.navigate('AWUploadWebView', { uploadFrom });
}
