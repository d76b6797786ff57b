import type { Context } from 'hono';

import type { Account } from '../world/members';
import type { World } from '../world/world';
import type { PushHub } from './push-hub';
import type { Field } from './fields';

/** Ends a call with a reply of its own. */
export class Refusal extends Error {
  constructor(
    text: string,
    readonly status = 200,
  ) {
    super(text);
  }
}

/** One call of the app: what it sent, and who sent it. */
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

  /** The member whose session token came along. */
  get visitor() {
    return this.account;
  }

  /** The same where the call needs one. */
  get member(): Account {
    if (!this.account) throw new Refusal('Please sign in.', 401);
    return this.account;
  }

  /** The page that the path asks for; a limit of 0 is all. */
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

/** "METHOD /path" and the body of its answer; where the status matters, a `Refusal` carries it. */
export type Endpoints = Record<`${'GET' | 'POST'} /${string}`, (call: Call) => unknown>;

export const success = (text: string) => ({ message: { type: 'success', text } });
export const info = (text: string) => ({ message: { type: 'info', text } });
export const refusal = (text: string) => ({ message: { type: 'error', text } });
