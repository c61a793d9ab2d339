import { notFound } from '../refusals';

/** Records of one kind by id, in the order in which they were added. */
export class Collection<Item extends { id: number }> {
  #items = new Map<number, Item>();
  #lastId = 0;

  /** Adds a record; without an id it gets the next one. */
  add(fields: Omit<Item, 'id'> & { id?: number }): Item {
    const id = fields.id ?? this.#lastId + 1;
    const item = { ...fields, id } as Item;
    this.#items.set(id, item);
    this.#lastId = Math.max(this.#lastId, id);
    return item;
  }

  get(id: number | null | undefined): Item | undefined {
    return id == null ? undefined : this.#items.get(id);
  }

  /** Returns the record, or refuses the request with 404. */
  require(id: number | null | undefined): Item {
    const item = this.get(id);
    if (!item) throw notFound();
    return item;
  }

  delete(id: number): void {
    this.#items.delete(id);
  }

  find(accepts: (item: Item) => boolean): Item | undefined {
    for (const item of this.#items.values()) if (accepts(item)) return item;
    return undefined;
  }

  filter(accepts: (item: Item) => boolean): Item[] {
    return this.all().filter(accepts);
  }

  all(): Item[] {
    return [...this.#items.values()];
  }
}
