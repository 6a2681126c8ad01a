/*
 * Runs openChat and the client against the simulated backend, and checks what is sent, how
 * failures come back and what reaches the log. The requests that the backend recorded show the
 * outgoing side; faults, set by method and path, shape the replies. console.log is mocked before
 * each test, which keeps the output quiet and lets the last test search what was written.
 */
import { deviceInfo, LocationType, type QVLocation } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { openChat } from './openChat';
import { SearchMobileBFFClient } from './SearchMobileBFFClient';

/**
 * With "/:id" added, it names the requests within a chat. A fault set there leaves the creation
 * alone, which has to succeed before a question can be sent.
 */
const CREATE = 'POST /search-mobile-bff/chat';
const NEW_YORK: QVLocation = {
  name: 'New York',
  location_slug: 'ny--new-york',
  location_type: LocationType.unknown,
};

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'log').mockImplementation();
});

describe('opening a chat', () => {
  // The guest row has no user, so nobody signs in and the client falls back to the guest token of
  // the settings.
  it.each([
    ['a guest', undefined, settings.guestAccessToken],
    ['a user', people.maya, people.maya.token],
  ])('sends the token of %s', async (_, user, token) => {
    if (user) host.signIn(user);
    await openChat(NEW_YORK);
    // The lists must match in length, so exactly one chat may be created. Fields that aren't named
    // here, such as timeZone, are not compared.
    expect(backend.requestsTo(CREATE)).toMatchObject([
      {
        host: settings.searchHosts.qa,
        headers: { authorization: `Bearer ${token}` },
        data: {
          name: 'Event Search',
          description: 'Natural language event search session',
          locale: 'en-us',
          location: 'ny--new-york',
          deviceId: await deviceInfo.uniqueId(),
        },
      },
    ]);
  });

  // Only a missing slug gives way to the name. An empty slug is sent as it is, and no place at all
  // becomes an empty text.
  it.each([
    [{ ...NEW_YORK, location_slug: undefined }, 'New York'],
    [{ ...NEW_YORK, location_slug: '' }, ''],
    [null, ''],
  ])('names the place %j as "%s"', async (place, location) => {
    await openChat(place);
    expect(backend.requestsTo(CREATE)[0]?.data.location).toBe(location);
  });

  it('fails in an environment without the service', async () => {
    // BASE_URLS in openChat.ts has no entry for this name, and the base URL is looked up before
    // the client exists, so no chat is requested.
    host.override('EnvironmentBridge', 'environmentName', async () => 'stag');
    await expect(openChat(NEW_YORK)).rejects.toThrow('Unknown environment: stag');
  });

  // The replies lack an id, or have an empty one, a number for one, or are no object at all. Each
  // must fail at creation, before an id can end up in a path.
  it.each([{}, { chatId: '' }, { chatId: 7 }, null])('fails on the reply %j', async reply => {
    jest.spyOn(SearchMobileBFFClient.prototype, 'createChat').mockResolvedValueOnce(reply);
    await expect(openChat(NEW_YORK)).rejects.toThrow('without an id');
  });
});

describe('a request', () => {
  const ask = async (message = 'jazz') => {
    const { client, id } = await openChat(NEW_YORK);
    return client.sendChatRequest(id, { requestType: 'freeform_message', message });
  };

  it('tells a timeout from other failures', async () => {
    backend.faults.set(`${CREATE}/:id`, { status: 408 });
    await expect(ask()).rejects.toMatchObject({ isTimeout: true, statusCode: 408 });

    backend.faults.set(`${CREATE}/:id`, { status: 500 });
    await expect(ask()).rejects.toMatchObject({
      isTimeout: false,
      statusCode: 500,
      message: expect.stringMatching(/^API request failed: 500/),
    });

    // The client's own timeout must look like the service's 408, because isTimeout is derived from
    // that status alone.
    backend.faults.set(`${CREATE}/:id`, 'hang');
    // The expectation is attached before the clock moves, so the rejection finds a handler.
    // Awaiting it right here would hang, since only the advance by 15 seconds below brings the
    // timeout on.
    const rejection = expect(ask()).rejects.toMatchObject({
      isTimeout: true,
      response: { timeout: true },
      message: 'Request timeout: The server took too long to respond',
    });
    await jest.advanceTimersByTimeAsync(15_000);
    await rejection;
  });

  it('returns a response that is no JSON as text', async () => {
    backend.chat.manner = 'text';
    await expect(ask()).resolves.toBe('Come back later');
  });

  it("logs neither the device, the chat nor the user's words", async () => {
    await ask('surprise party for Noor');
    const logged = JSON.stringify(log.mock.calls);
    // Proves that the mock did catch the client's logging; with an empty log the checks below
    // would pass without meaning anything.
    expect(logged).toContain('Sending chat request');
    for (const secret of [await deviceInfo.uniqueId(), 'chat/1', 'Noor'])
      expect(logged).not.toContain(secret);
  });
});
