// Runs the local service: PORT (4000), and the app behind it from APP_URL (a bundler) or APP_DIR (a built app).
import { startService } from './server';

const options = {
  port: Number(process.env.PORT ?? 4000),
  appUrl: process.env.APP_URL,
  appDir: process.env.APP_DIR,
  isLively: true,
};

startService(options).then(
  ({ url }) => console.log(`The service listens at ${url}`),
  (error: Error) => {
    console.error(`The service could not start: ${error.message}`);
    process.exit(1);
  },
);
