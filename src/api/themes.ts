/** The themes of art that a person can follow, and the categories of artworks. */
import type { ApiResponse } from '@/models/api-response';
import type { ArtTheme, Category } from '@/models/theme';
import { withChangesSince } from '@/store/sync-own-lists';

import { get, post } from './post';
import { readRecords } from './records';
import { says } from './reply';

// Lists are undefined on failure.

const readThemes = async (path: string) =>
  readRecords('theme', (await get<ApiResponse<ArtTheme[]>>(path))?.data);

export const getAllThemes = () => readThemes('/themes/getAll');

export const getSubscribedThemes = () =>
  withChangesSince('subscribedThemes', 0, readThemes('/themes/getOfUser'));

// Both return whether it worked.

export const subscribeToThemes = async (themes: number[]) =>
  says(await post('/themes/addToUser', { json: { themes } }), 'successfully');

export const unsubscribeFromThemes = async (themes: number[]) =>
  says(await post('/themes/removeFromUser', { json: { themes } }), 'successfully');

export const getAllCategories = async () =>
  readRecords('category', (await post<ApiResponse<Category[]>>('/categories/getAll'))?.data);
