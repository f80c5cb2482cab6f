import type { FastifyInstance } from 'fastify';
import type { World } from '../world';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Ids serve as names too; they are no fields. */
const isField = (name: string) => !/^\d/.test(name);

function collect(value: unknown, fields: Set<string>): void {
  if (!isRecord(value)) return;
  if (!Array.isArray(value))
    Object.keys(value)
      .filter(isField)
      .forEach((name) => fields.add(name));
  Object.values(value).forEach((entry) => collect(entry, fields));
}

function fill(value: unknown, absent: Record<string, null>): unknown {
  if (!isRecord(value)) return value;
  if (Array.isArray(value)) return [...value.map((entry) => fill(entry, absent)), null];
  const filled = Object.entries(value).map(([name, entry]) => [name, fill(entry, absent)]);
  return { ...absent, ...Object.fromEntries(filled) };
}

/**
 * Some back ends write null for what is not there. With the setting `nulls` every record holds
 * null for each field of the same answer that it lacks, and every list ends with one.
 */
export function writeNulls(app: FastifyInstance, world: World): void {
  app.addHook('onSend', async (_request, reply, payload) => {
    const isJson = String(reply.getHeader('content-type')).startsWith('application/json');
    if (!world.settings.nulls || !isJson || !payload) return payload;
    const answer: unknown = JSON.parse(String(payload));
    const fields = new Set<string>();
    collect(answer, fields);
    reply.removeHeader('content-length');
    return JSON.stringify(
      fill(answer, Object.fromEntries([...fields].map((name) => [name, null]))),
    );
  });
}
