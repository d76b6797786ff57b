import { openApp, type OpenedApp } from '../../e2e/support/app';
import { swipe } from '../../e2e/support/drag';

/** What a slow line still carries: browsers send six calls at a time, and the next press waits behind the rest. */
const BUDGETS = { start: 20, leafing: 45 };
const WORKS = 10;

/** Counts the calls that reach the service until none has come for a while. */
async function countCalls({ page, service }: OpenedApp): Promise<number> {
  for (let before = -1; ;) {
    const calls = (await service.requests()).filter(({ path }) => !path.startsWith('/records'));
    if (calls.length === before) return before;
    before = calls.length;
    await page.waitForTimeout(2000);
  }
}

/** What the app asks of the service at a start, and while somebody leafs through works. */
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
