import { test } from './phone';

test("the app speaks the device's language, and English while the service is down", async ({ phone }) => {
  await phone.control(simulator => simulator.setLocales('de-AT'));
  await phone.open({ root: 'Probe' });
  await phone.see('Suchst du deine Tickets?');

  await phone.control(simulator => simulator.setLocales('pt-BR'));
  await phone.restart();
  await phone.see('Procurando seus ingressos?');

  await phone.control(simulator => simulator.fail('GET /', { status: 503 }));
  await phone.restart();
  await phone.see('Looking for your tickets?');
  await phone.control(simulator => simulator.mend());
  await phone.restart();
  await phone.see('Procurando seus ingressos?');
});
