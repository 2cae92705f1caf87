/** Whoever asks for what is already on its way gets the same answer, and starts nothing anew. */
export class RunningCalls<Key, Answer> {
  private readonly running = new Map<Key, Promise<Answer>>();

  join(key: Key, start: () => Promise<Answer>): Promise<Answer> {
    const running = this.running.get(key) ?? start().finally(() => this.running.delete(key));
    this.running.set(key, running);
    return running;
  }
}
