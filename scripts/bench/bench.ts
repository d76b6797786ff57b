// npm run bench: measures the app. It prints the results and never fails a build. With --quick, it runs only what
// needs no build: the checks do so, to notice when the benchmark's imports break.
import { benchCalls } from './calls';
import { APP, benchColdStart, build } from './cold-start';
import { benchGrid } from './grid';
import { benchHome } from './home';
import { benchQueue } from './queue';
import { benchStore } from './store';

async function main() {
  const isQuick = process.argv.includes('--quick');
  if (!isQuick) {
    console.log(`Building ${APP} …`);
    build();
  }
  const whole = [benchColdStart, benchHome, benchCalls, benchQueue, benchGrid];
  for (const bench of [...(isQuick ? [] : whole), benchStore]) {
    for (const line of await bench()) console.log(line);
  }
}

void main();
