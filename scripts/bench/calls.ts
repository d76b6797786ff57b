import { openApp, type OpenedApp } from '../../e2e/support/app';
import { swipe } from '../../e2e/support/drag';

/** The most requests for a slow connection: browsers send six at a time, and those of the next press wait in line. */
const BUDGETS = { start: 20, leafing: 45 };
const WORKS = 10;

/** Counts the requests to the service until no more arrive for a while. */
async function countCalls({ page, service }: OpenedApp): Promise<number> {
  for (let before = -1; ;) {
    const calls = (await service.requests()).filter(({ path }) => !path.startsWith('/records'));
    if (calls.length === before) return before;
    before = calls.length;
    await page.waitForTimeout(2000);
  }
}

/** Counts the app's requests at the start, and while browsing through works. */
export async function benchCalls(): Promise<string[]> {
  const app = await openApp({ signedIn: true, prepare: ({ forgetRequests }) => forgetRequests() });
  const { page, service, close } = app;
  const start = await countCalls(app);

  await page
    .getByRole('button', { name: /^Early Letter, / })
    .first()
    .click();
  await countCalls(app);
  await service.forgetRequests();
  for (let work = 0; work < WORKS; work++) {
    await swipe(page, { x: 350, y: 400 }, { x: -300 });
  }
  const leafing = await countCalls(app);

  await close();
  return [
    `calls of a start: ${start} (budget ${BUDGETS.start})`,
    `calls of ${WORKS} works leafed through: ${leafing} (budget ${BUDGETS.leafing})`,
  ];
}

if (require.main === module) void benchCalls().then((lines) => console.log(lines.join('\n')));
