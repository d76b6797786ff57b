// npm run bench: what the app costs. It prints and never fails a build. With --quick, only what needs none:
// the checks run that, so that a break in what the benchmark loads is noticed.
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
