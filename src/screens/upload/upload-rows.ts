/** State of one file on the upload page, as shown to the person. */
export interface UploadProgress {
  uploadID: string | number;
  artworkName: string;
  /** In percent. */
  progress: number;
  /** "failed" until the page reports on the file again: its errors don't tell which file failed. */
  state: 'uploading' | 'done' | 'cancelled' | 'failed';
  uploadingArtworkID: number;
}

export type UploadEvent =
  | { type: 'started'; row: Pick<UploadProgress, 'uploadID' | 'artworkName' | 'uploadingArtworkID'> }
  | { type: 'progressed'; uploadID: UploadProgress['uploadID']; progress: number }
  | { type: 'succeeded'; uploadID: UploadProgress['uploadID'] }
  | { type: 'cancelled'; uploadID: UploadProgress['uploadID'] }
  | { type: 'broke' };

const isOver = ({ state }: UploadProgress) => state === 'done' || state === 'cancelled';

/** Ignores late events of files that are done or cancelled. */
const changeRow = (
  rows: UploadProgress[],
  uploadID: UploadProgress['uploadID'],
  change: Partial<UploadProgress>,
) => rows.map((row) => (row.uploadID === uploadID && !isOver(row) ? { ...row, ...change } : row));

export function applyUploadEvent(rows: UploadProgress[], event: UploadEvent): UploadProgress[] {
  switch (event.type) {
    case 'started': {
      const { uploadID } = event.row;
      return rows.some((row) => row.uploadID === uploadID)
        ? changeRow(rows, uploadID, { state: 'uploading' })
        : [...rows, { ...event.row, progress: 0, state: 'uploading' }];
    }
    case 'progressed':
      return changeRow(rows, event.uploadID, { progress: event.progress, state: 'uploading' });
    case 'succeeded':
      // A single file must be the one meant, even if the id differs.
      return changeRow(rows, rows.length === 1 ? rows[0].uploadID : event.uploadID, { state: 'done' });
    case 'cancelled':
      return changeRow(rows, event.uploadID, { state: 'cancelled' });
    case 'broke':
      return rows.map((row) => (row.state === 'uploading' ? { ...row, state: 'failed' } : row));
  }
}

/**
 * Overall state once a file has arrived or was cancelled. `errors` counts those of the page, one for each broken file:
 * while more are "failed", others may still be on their way.
 */
export function uploadOutcome(rows: UploadProgress[], errors: number): 'uploading' | 'arrived' | 'nothing' {
  if (rows.some(({ state }) => state === 'uploading')) return 'uploading';
  if (rows.filter(({ state }) => state === 'failed').length > errors) return 'nothing';
  return !rows.length || rows.some(({ state }) => state === 'done') ? 'arrived' : 'nothing';
}
