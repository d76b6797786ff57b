import type { Context } from 'hono';

import type { Account } from '../world/members';
import type { World } from '../world/world';
import type { PushHub } from './push-hub';
import type { Field } from './fields';

/** Thrown to end a request with an error response. */
export class Refusal extends Error {
  constructor(
    text: string,
    readonly status = 200,
  ) {
    super(text);
  }
}

/** One request of the app, with its fields and the signed-in member. */
export class Call {
  constructor(
    private context: Context,
    private fields: Field[],
    private account: Account | undefined,
  ) {}

  param(name: string) {
    return this.context.req.param(name) ?? '';
  }

  query(name: string) {
    return this.context.req.query(name);
  }

  header(name: string) {
    return this.context.req.header(name);
  }

  /** A plain field of the form; undefined when it was not sent. */
  field(name: string) {
    const value = this.fields.find(([field]) => field === name)?.[1];
    return typeof value === 'string' ? value : undefined;
  }

  /** All values of the fields whose name matches, in order. */
  fieldsLike(pattern: RegExp) {
    return this.fields.filter(([name]) => pattern.test(name)).map(([, value]) => String(value));
  }

  file(name: string) {
    const value = this.fields.find(([field]) => field === name)?.[1];
    return typeof value === 'string' ? undefined : value;
  }

  id(name: string) {
    return Number(this.field(name));
  }

  /** The structured arguments, which travel as JSON text in the field "json". */
  json<T extends object>(): Partial<T> {
    const text = this.field('json');
    try {
      return text ? (JSON.parse(text) as T) : {};
    } catch {
      throw new Refusal('The field "json" is not JSON.', 400);
    }
  }

  /** The member of the session token; undefined without a valid one. */
  get visitor() {
    return this.account;
  }

  /** The same, for requests that need a session: throws a 401 without one. */
  get member(): Account {
    if (!this.account) throw new Refusal('Please sign in.', 401);
    return this.account;
  }

  /** The part of the list that `limit` and `offset` in the path ask for; a limit of 0 means all. */
  page<T>(list: readonly T[]): T[] {
    const limit = Number(this.param('limit')) || list.length;
    const offset = Number(this.param('offset')) || 0;
    return list.slice(offset, offset + limit);
  }
}

export interface Service {
  world: World;
  hub: PushHub;
}

/** Response bodies by "METHOD /path"; for another status than 200, throw a `Refusal`. */
export type Endpoints = Record<`${'GET' | 'POST'} /${string}`, (call: Call) => unknown>;

export const success = (text: string) => ({ message: { type: 'success', text } });
export const info = (text: string) => ({ message: { type: 'info', text } });
export const refusal = (text: string) => ({ message: { type: 'error', text } });
