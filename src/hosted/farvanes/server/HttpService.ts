import { keyValue } from '@/platform';
import { send, type WebAnswer } from '@/services';
import { readSettings } from '../farvanes';

const request =
  (method: 'GET' | 'POST' | 'PUT' | 'DELETE') =>
  (path: string, body?: object): Promise<WebAnswer> => {
    const { API_URL = '', TOKEN = '' } = readSettings();
    return send({
      address: API_URL + path,
      method,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: keyValue.get('api_token') || TOKEN,
      },
      body: body && JSON.stringify(body),
    });
  };

/** The course's web client. It hands over every answer, whatever its status; screens ask by the operations of `server.ts`. */
export const HttpService = {
  GET: request('GET'),
  POST: request('POST'),
  PUT: request('PUT'),
  DELETE: request('DELETE'),
};
