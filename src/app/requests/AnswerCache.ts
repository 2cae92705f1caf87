import type { TextAnswer } from '@/api-client/agent/textClient';

const LIFETIME_MS = 15_000;

/** Answers of the last seconds, for the few callers who don't need a fresh one. */
export class AnswerCache {
  private static readonly entries = new Map<string, { answer: TextAnswer; ts: number }>();

  static find(key: string): TextAnswer | undefined {
    AnswerCache.dropOld();
    return AnswerCache.entries.get(key)?.answer;
  }

  static keep(key: string, answer: TextAnswer): void {
    AnswerCache.dropOld();
    AnswerCache.entries.set(key, { answer, ts: Date.now() });
  }

  static forget(key: string): void {
    AnswerCache.entries.delete(key);
  }

  static clear(): void {
    AnswerCache.entries.clear();
  }

  private static dropOld(): void {
    for (const [key, { ts }] of AnswerCache.entries)
      if (Date.now() - ts >= LIFETIME_MS) AnswerCache.entries.delete(key);
  }
}
