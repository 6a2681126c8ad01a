/*
 * Simulates account data: names, pictures, passwords and the links that add a password. Route
 * tables map endpoints to handlers, which read and change one shared `state`. A new picture takes
 * four calls in order: GET /media/upload hands out a token, the storage takes the file under it,
 * POST /media/upload turns it into an image id, and POST /users/me puts that id on the account.
 * Some mistakes are returned as a refusal, an ordinary answer, while others throw a `ServiceError`
 * with an HTTP status.
 */
import { type Routes, type ServiceRequest, type ServiceUser, signedIn } from '../backend/routes';
import { refusal, ServiceError } from '../backend/ServiceError';
import { people } from '../people/people';
import { dataUrl } from './dataUrl';

/** What Maya signs in with. */
export const ACCOUNT_PASSWORD = 'lantern-walk';
/** Where the instructions for an upload lead. */
export const UPLOAD_HOST = 'https://uploads.example';

const PICTURE_TYPE = 'image-user-photo';
const SIGNATURE = 'simulated-signature';
const MIN_PASSWORD_LENGTH = 8;

interface Account {
  firstName: string;
  lastName: string;
  email: string;
  imageId: string | null;
  /**
   * Null for someone who has not set one; the lookup then leaves out the password method.
   */
  password: string | null;
  /** Other ways to sign in than with the password. */
  linkedAccounts: string[];
  /** Counts the access tokens that new passwords have brought. */
  renewals: number;
}

interface Upload {
  userId: string;
  /** Undefined until the storage has the file. */
  url?: string;
}

/** Names, pictures and passwords of the people who can sign in. */
export class AccountService {
  /**
   * Plain data only, with files kept as data URLs, so it can be stored as JSON. Handlers read it
   * anew at each call, so the whole object can be replaced.
   */
  state = {
    accounts: initialAccounts(),
    uploads: {} as Record<string, Upload>,
    images: {} as Record<string, string>,
    /** Whose e-mail holds a link to add a password, by the link's token. */
    passwordLinks: {} as Record<string, string>,
  };

  readonly platformRoutes: Routes = {
    'GET /users/me': request => this.record(signedIn(request.user).id, String(request.data.expand ?? '')),
    'POST /users/me': ({ user, data }) => {
      const { id } = signedIn(user);
      const account = this.account(id);
      const { first_name = account.firstName, last_name = account.lastName, image_id } = data;
      // Checked before anything is assigned, so a refused request leaves the names as they were
      // too.
      if (image_id && !this.state.images[String(image_id)]) return refusal('There is no such image.');
      account.firstName = String(first_name);
      account.lastName = String(last_name);
      // Left out, the picture stays; an empty id removes it.
      if (image_id !== undefined) account.imageId = String(image_id) || null;
      return this.record(id);
    },
    'POST /users/lookup': ({ data }) => {
      const account = Object.values(this.state.accounts).find(({ email }) => email === data.email);
      return {
        sign_in_methods: account
          ? [...account.linkedAccounts, ...(account.password ? ['password'] : [])]
          : [],
      };
    },
    'POST /users/:id/change_password': ({ user, params, data }) => {
      const { id } = signedIn(user);
      if (id !== params.id) return refusal('This is not your account.', 403);
      if (data.current_password !== this.account(id).password) return refusal('The password is wrong.');
      return this.renew(id, data.new_password);
    },
    'POST /v3/auth/create_user_password_from_passwordless_token': ({ data }) => {
      const userId = this.state.passwordLinks[String(data.internal_token)];
      if (!userId) return refusal('The link has expired.');
      // Compared strictly with numbers: a missing value or the text "1" is refused, and the link
      // stays usable.
      if (data.accepted_tos_by_popup !== 1 && data.accepted_tos_by_popup !== 0)
        return refusal('accepted_tos_by_popup must be 1 or 0.');
      const response = this.renew(userId, data.password);
      // Only an accepted password uses up the link; after one that is too short, the link can be
      // tried again.
      if ('oauth_token' in response) delete this.state.passwordLinks[String(data.internal_token)];
      return response;
    },
    'GET /media/upload': ({ user, data }) => {
      if (data.type !== PICTURE_TYPE) return refusal('This type cannot be uploaded.');
      // Numbered by the count, so after two uploads comes `upload-3`. Entries must stay after use,
      // as removing one would let a later token repeat.
      const token = `upload-${Object.keys(this.state.uploads).length + 1}`;
      this.state.uploads[token] = { userId: signedIn(user).id };
      return {
        upload_url: `${UPLOAD_HOST}/media?signature=${SIGNATURE}`,
        upload_data: { key: token, policy: 'simulated-policy' },
        file_parameter_name: 'picture',
        upload_token: token,
      };
    },
    'POST /media/upload': ({ user, data }) => {
      const upload = this.state.uploads[String(data.upload_token)];
      // `url` is set only once the storage has taken the file, so this call is refused if it comes
      // before that or from another user.
      if (data.type !== PICTURE_TYPE || !upload?.url || upload.userId !== signedIn(user).id)
        return refusal('Nothing was uploaded.');
      const id = `image-${Object.keys(this.state.images).length + 1}`;
      this.state.images[id] = upload.url;
      return { id, url: upload.url };
    },
  };

  /** On the public API: an app without the host can ask for these e-mails too. */
  readonly apiRoutes: Routes = {
    'GET /v3/users/me': ({ user }) => this.record(signedIn(user).id),
    'POST /v3/users/password_reset_email': ({ user, data }) => {
      const account = this.account(signedIn(user).id);
      if (data.email !== account.email || data.application !== 'attendee')
        throw new ServiceError(400, 'There is no such account');
      // One fixed key per user: asking again sets the same link instead of adding another.
      this.state.passwordLinks[`link-${signedIn(user).id}`] = signedIn(user).id;
      return {};
    },
  };

  readonly storageRoutes: Routes = {
    'POST /media': async ({ data }: ServiceRequest) => {
      const { signature, key, policy, ...files } = data;
      const upload = this.state.uploads[String(key)];
      if (signature !== SIGNATURE || !policy || !upload) throw new ServiceError(403, 'Not signed');
      const file = files.picture;
      // A storage ignores the fields that follow the file.
      if (Object.keys(data).at(-1) !== 'picture' || !(file instanceof Blob) || file.size === 0)
        throw new ServiceError(400, 'The file is missing');
      upload.url = await dataUrl(file);
      return new Response(null, { status: 204 });
    },
  };

  /** A new password brings a new access token; both work here. */
  userOf(token: string | null): ServiceUser | null {
    // Cuts off the renewal count, so `token-x.2` is compared as `token-x`. For renewed tokens to
    // be recognised, a person's token must be `token-` plus the id, without a dot, as `renew`
    // builds it.
    return Object.values(people).find(person => person.token === token?.split('.')[0]) ?? null;
  }

  account(userId: string): Account {
    const account = this.state.accounts[userId];
    if (!account) throw new ServiceError(404, 'There is no such account');
    return account;
  }

  private renew(userId: string, password: unknown) {
    if (typeof password !== 'string' || password.length < MIN_PASSWORD_LENGTH)
      return refusal('The new password is too short.');
    const account = this.account(userId);
    account.password = password;
    // Raised before the token is made, so the first new password brings a token that ends in `.1`.
    account.renewals++;
    return { oauth_token: `token-${userId}.${account.renewals}` };
  }

  /**
   * `expand` is a comma-separated list. With `image` in it, the record has an `image` field, null
   * if there is no picture; otherwise the field is absent.
   */
  private record(id: string, expand = '') {
    const { firstName, lastName, email, imageId } = this.account(id);
    return {
      id,
      name: `${firstName} ${lastName}`,
      first_name: firstName,
      last_name: lastName,
      emails: [{ email, verified: true, primary: true }],
      image_id: imageId,
      ...(expand.split(',').includes('image') && {
        image: imageId && { id: imageId, url: this.state.images[imageId] },
      }),
    };
  }
}

function initialAccounts(): Record<string, Account> {
  return Object.fromEntries(
    Object.values(people).map(({ id, name, email }) => {
      // The first word is the first name and the rest the last: "A B C" gives "A" and "B C", and a
      // single word leaves the last name empty.
      const [firstName = '', ...others] = name.split(' ');
      const hasPassword = id === people.maya.id || id === people.viktor.id;
      const account: Account = {
        firstName,
        lastName: others.join(' '),
        email,
        imageId: null,
        password: hasPassword ? ACCOUNT_PASSWORD : null,
        linkedAccounts: hasPassword ? [] : ['google_login'],
        renewals: 0,
      };
      return [id, account];
    }),
  );
}
