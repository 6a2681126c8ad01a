import type * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { DynamicGuidesMobileBff } from '../bff/DynamicGuidesMobileBff';
import { DynamicEnvironment } from '../environment/GetEnvironment';
import { LiveAuthenticationService } from '../services/GetAuthenticationService';
import { LiveBookmarkService } from '../services/GetBookmarkService';
import { LiveDatadogService } from '../services/GetDatadog';
import { LiveDestinationService } from '../services/GetDestinationService';
import { LiveHttpClientService } from '../services/GetHttpClientService';

/** The services of the app. `GetX` is not a getter but the tag by which a task asks for the service X. */
export const getDefaultContext = () =>
  Layer.mergeAll(
    Layer.provideMerge(DynamicGuidesMobileBff, DynamicEnvironment),
    LiveAuthenticationService,
    LiveBookmarkService,
    LiveDatadogService,
    LiveDestinationService,
    LiveHttpClientService,
  );

export type GuidesLayer = ReturnType<typeof getDefaultContext>;

export type GuidesServices = Layer.Success<GuidesLayer>;

/** A task that the default layer can run. */
export type GuidesTask<Value> = Effect.Effect<Value, unknown, GuidesServices>;
