/** Every control in every state. A page for development: npx tsx e2e/gallery/open.ts */
import { registerRootComponent } from 'expo';

import { Gallery } from './gallery';

registerRootComponent(Gallery);
