export const readJson = (reply: Pick<Response, 'json'>): Promise<unknown> => reply.json();
