/*
 * Exports a route table without entries, so it defines no endpoint.
 */
import type { Routes } from '../backend/Service';
export const translationRoutes: Routes = {};
