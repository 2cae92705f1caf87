import type { TextAnswer } from '@/api-client/agent/textClient';

const LIFETIME_MS = 15_000;

/** Answers of the last seconds, for the few callers who don't need a fresh one. */
export class AnswerCache {
  private static readonly entries = new Map<string, { answer: TextAnswer; ts: number }>();

  static find(key: string): TextAnswer | undefined {
    const entry = AnswerCache.entries.get(key);
    if (entry && Date.now() - entry.ts < LIFETIME_MS) return entry.answer;
    AnswerCache.entries.delete(key);
    return undefined;
  }

  static keep(key: string, answer: TextAnswer): void {
    AnswerCache.entries.set(key, { answer, ts: Date.now() });
  }

  static forget(key: string): void {
    AnswerCache.entries.delete(key);
  }

  static clear(): void {
    AnswerCache.entries.clear();
  }
}
