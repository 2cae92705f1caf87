import { Failure } from './Failure';
import { fixedId, newId } from './ids';
import { perWorld } from './perWorld';
import type { World } from './World';

type Times = { createdAt: number; updatedAt: number };
export type Stored<T> = T & Times;
/** A record before it is stored; it gets what it doesn't bring. */
export type Fresh<T> = T extends unknown
  ? Omit<T, 'id' | keyof Times> & { id?: string } & Partial<Times>
  : never;
export type Owner = { organizationId: string; riderId?: string };

type Row<T> = { owner: Owner; record: Stored<T> };

/** Records of one type, as far as one owner sees them. Another owner's record isn't found. */
export class Records<T extends { id: string }> {
  constructor(
    private readonly world: World,
    private readonly kind: RecordKind<T>,
    private readonly rows: Map<string, Row<T>>,
    private readonly owner?: Owner,
  ) {}

  of(owner: Owner): Records<T> {
    const own = this.kind.belongsTo === 'rider' ? owner : { organizationId: owner.organizationId };
    return new Records(this.world, this.kind, this.rows, own);
  }

  /** In the order in which they were stored. */
  all(): Stored<T>[] {
    return [...this.rows.values()].filter((row) => this.owns(row)).map((row) => this.shown(row));
  }

  find(id: string): Stored<T> | undefined {
    const row = this.rows.get(id);
    return row && this.owns(row) ? this.shown(row) : undefined;
  }

  get(id: string): Stored<T> {
    return this.find(id) ?? this.miss();
  }

  ownerOf(id: string): Owner {
    return this.rows.get(id)?.owner ?? this.miss();
  }

  add(record: Fresh<T>): Stored<T> {
    if (!this.owner) throw new Error('Say whose record it is: records.of(owner).add(…)');
    const now = this.world.clock.now;
    const id = record.id ?? this.nextId();
    // A fresh record lacks just what is added here.
    const stored = { createdAt: now, updatedAt: now, ...record, id } as unknown as Stored<T>;
    const row = { owner: this.owner, record: stored };
    this.rows.set(id, row);
    return this.shown(row);
  }

  change(id: string, members: Partial<T>): Stored<T> {
    const row = this.rows.get(id);
    if (!row || !this.owns(row)) return this.miss();
    const { createdAt } = row.record;
    row.record = { ...row.record, ...members, id, createdAt, updatedAt: this.world.clock.now };
    return this.shown(row);
  }

  remove(id: string): void {
    this.get(id);
    this.rows.delete(id);
  }

  /** Records of the start keep their ids over a restart: the app may remember them. */
  private nextId = () =>
    this.world.isSeeding ? fixedId(`${this.kind.name} ${this.rows.size}`) : newId();

  private owns({ owner }: Row<T>): boolean {
    if (!this.owner) return true;
    const { organizationId, riderId } = this.owner;
    return owner.organizationId === organizationId && (!riderId || owner.riderId === riderId);
  }

  private shown({ record, owner }: Row<T>): Stored<T> {
    return this.kind.present
      ? { ...record, ...this.kind.present(record, this.world, owner) }
      : record;
  }

  private miss(): never {
    throw new Failure('NotFoundError', `This ${this.kind.word} can't be found.`);
  }
}

type RecordKind<T> = {
  /** Its word in the app's address and in messages: `favoriteLocations`, "favourite". */
  name: string;
  word: string;
  belongsTo: 'organization' | 'rider';
  /** Members that depend on the clock or on scenarios, worked out at each reading. */
  present?(record: Stored<T>, world: World, owner: Owner): Partial<T>;
};

/** `const services = defineRecords<Service>({…})`, then `services(world)`, or `call.records(services)`. */
export function defineRecords<T extends { id: string }>(kind: RecordKind<T>): RecordsOf<T> {
  const inWorld = perWorld((world) => new Records<T>(world, kind, new Map()));
  return Object.assign(inWorld, { kindName: kind.name });
}

export type RecordsOf<T extends { id: string }> = ((world: World) => Records<T>) & {
  kindName: string;
};
