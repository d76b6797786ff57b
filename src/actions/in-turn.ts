/**
 * Order among the writes and reads of one record: writes run one after the other, and a read that a write has
 * overtaken is out of date, so it is done again.
 */
function inTurn() {
  let lastWrite: Promise<unknown> = Promise.resolve();

  return {
    write<Result>(task: () => Promise<Result>): Promise<Result> {
      const result = lastWrite.then(task);
      lastWrite = result.catch(() => undefined);
      return result;
    },
    async read<Result>(load: () => Promise<Result>): Promise<Result> {
      for (;;) {
        const awaited = lastWrite;
        await awaited;
        const result = await load();
        if (awaited === lastWrite) return result;
      }
    },
  };
}

/** The queue that the steered TV plays. */
export const tvQueueTurn = inTurn();
/** The settings of displays: every save carries the whole record. */
export const displaySettingsTurn = inTurn();
/** What older players and groups of them are told to show. */
export const displayContentTurn = inTurn();
/** The person's credits: a charge is known by the balance before and after it. */
export const creditsTurn = inTurn();
