/*
 * Offers uploading in one of two shapes, depending on the person's title and organization type.
 * Those with a portfolio get a section that expands into two destinations; for others a single row
 * starts the upload at once.
 */
import { uploadTo } from '@/actions/upload-to';
import { MenuButton } from '@/components/controls/menu-button';
import { isPortfolioAvailable } from '@/models/roles';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { MenuSection } from './menu-section';

/** Without a portfolio, all uploads go to the vault. */
export function UploadRow() {
  const hasPortfolio = useAppSelector(({ userData }) =>
    isPortfolioAvailable(userData.title, userData.organization_type),
  );
  const { uploadImportArt } = translate('menu');
  const { importToVault, importToPorfolio } = translate('uploadArtwork');

  // With just one destination there is nothing to choose, so the expanding step is skipped.
  if (!hasPortfolio) {
    return <MenuButton text={uploadImportArt} iconLeft="upload-cloud" onPress={() => uploadTo('vault')} />;
  }
  return (
    <MenuSection text={uploadImportArt} icon="upload-cloud">
      <MenuButton isSubbutton text={importToVault} onPress={() => uploadTo('vault')} />
      <MenuButton isSubbutton text={importToPorfolio} onPress={() => uploadTo('portfolio')} />
    </MenuSection>
  );
}
