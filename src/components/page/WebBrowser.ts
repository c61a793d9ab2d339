import { ENVIRONMENT_VARIABLES, ROOT_URL } from '@/core/settings';
import { createInAppBrowser } from '@/platform/in-app-browser';

export const WebBrowser = createInAppBrowser({ webRoot: ROOT_URL, apiUrl: ENVIRONMENT_VARIABLES.apiUrl });
