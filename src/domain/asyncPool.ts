/**
 * Runs the worker over the items in their order, at most `limit` at once. After a failure no further
 * item is started.
 */
export async function asyncPool<Item>(
  items: readonly Item[],
  worker: (item: Item) => Promise<unknown>,
  limit: number,
): Promise<void> {
  let next = 0;
  let hasFailed = false;
  const workOn = async () => {
    while (next < items.length && !hasFailed) {
      const item = items[next++] as Item;
      try {
        await worker(item);
      } catch (error) {
        hasFailed = true;
        throw error;
      }
    }
  };
  await Promise.all(Array.from({ length: limit }, workOn));
}
