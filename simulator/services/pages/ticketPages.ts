/*
 * Renders the web pages around an order: its tickets, an organizer's extra questions and a sign-in
 * page. The questions take two steps: `/checkout-external` shows a form and posts that it has
 * rendered, then the form leads to `/checkout-external/answers`, which hands the answers to the
 * order service and posts that the order is complete. The messages go through
 * `window.ReactNativeWebView`, which the bridge of `framePage` supplies inside a frame.
 */
import type { Routes } from '../backend/routes';
import type { AttendeeRecord } from '../orders/OrderRecord';
import type { OrderService } from '../orders/OrderService';
import { scriptText } from './framePage';
import { escapeHtml, htmlPage, redirect } from './htmlPage';

/** The signature of a ticket link that still opens the tickets; with any other the page asks for sign-in. */
const signatureOf = (orderId: string) => `signed-${orderId}`;

/** The pages of Quorvia's web site that the app shows in a web view. */
export const ticketPages = (orders: OrderService): Routes => ({
  'GET /mytickets/:id': ({ params, data }) => {
    const order = orders.find(params.id);
    if (!order) return htmlPage('We can’t find these tickets', '<p>Please check the link.</p>', 404);

    const signIn = `/signin/?referrer=/mytickets/${order.id}/&recipient=${masked(order.email)}`;
    // For an order with the id 7 only `sig=signed-7` shows the tickets; a missing signature
    // redirects just like a wrong one.
    if (data.sig !== signatureOf(order.id)) return redirect(signIn);
    return htmlPage(
      escapeHtml(order.event?.name.text ?? 'Your tickets'),
      `<p>Booked by ${escapeHtml(order.name)}</p>
       <ul>${(order.attendees ?? []).map(ticketRow).join('')}</ul>
       <a class="action" href="${escapeHtml(signIn)}">Sign in to manage your tickets</a>`,
    );
  },

  'GET /checkout-external': ({ user, data }) => {
    const order = orders.find(String(data.order_id));
    if (!user || !order) return redirect(`/signin/?referrer=/checkout-external`);
    return htmlPage(
      'Almost there',
      `<p>The organizer of ${escapeHtml(order.event?.name.text ?? 'this event')} would like to know:</p>
       <form action="/checkout-external/answers">
         <input type="hidden" name="order_id" value="${escapeHtml(order.id)}">
         ${QUESTIONS.map(question => `<label>${question}<input name="${question}" required></label>`).join('')}
         <button class="action">Continue</button>
       </form>
       ${post({ messageName: 'widgetRenderComplete' })}`,
    );
  },

  'GET /checkout-external/answers': ({ data }) => {
    const answers = QUESTIONS.map(question => ({ question, answer: String(data[question] ?? '') }));
    // Called before the page is built, as that page tells the app that the order is complete.
    orders.answerQuestions(String(data.order_id), answers);
    return htmlPage(
      'Thank you',
      `<p>Your tickets are ready.</p>${post({ messageName: 'orderComplete', orderId: data.order_id })}`,
    );
  },

  'GET /signin': () => htmlPage('Sign in', '<p>The web site’s own sign-in; the app never shows it.</p>'),
});

/**
 * Each text is the label, the name of the input and the key under which its answer is read back,
 * so both routes must take it from here. It enters the markup unescaped and so must not contain
 * double quotes or angle brackets.
 */
const QUESTIONS = ['What should we put on your name badge?', 'Is there anything you cannot eat?'];

const ticketRow = ({ profile, ticket_class_name, barcodes }: AttendeeRecord) =>
  `<li>${escapeHtml(profile.name)} · ${escapeHtml(ticket_class_name)}<br><small>${barcodes[0]?.barcode ?? 'No code needed'}</small></li>`;

/** "m***a@example.com" */
const masked = (email: string) => email.replace(/^(.)[^@]*(.)@/, '$1***$2@');

/** A web view hands its app what the page posts. */
const post = (message: Record<string, unknown>) =>
  `<script>window.ReactNativeWebView?.postMessage(${scriptText(JSON.stringify(message))})</script>`;
