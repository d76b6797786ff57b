// npm run bench: what the app costs. It prints and never fails a build.
import { APP, benchColdStart, build } from './cold-start';
import { benchGrid } from './grid';
import { benchHome } from './home';
import { benchQueue } from './queue';
import { benchStore } from './store';

async function main() {
  console.log(`Building ${APP} …`);
  build();
  for (const bench of [benchColdStart, benchHome, benchQueue, benchGrid, benchStore]) {
    for (const line of await bench()) console.log(line);
  }
}

void main();
