/*
 * Uploads a picked image in three steps that build on each other: the platform hands out an
 * address, form fields and a token, the file goes straight to that address, and the token is then
 * exchanged for the picture's id. uploadPicture runs them in this order and guards each against a
 * change of account. A step that fails logs the error and throws, so the later ones don't run.
 */
import {
  abortInTime,
  appendFile,
  asRecord,
  asText,
  asTextOrDigits,
  Logger,
  type PickedImage,
  platformApi,
  required,
  timeLimits,
  whileSameAccount,
} from 'attendee-common';

/**
 * Shared by the first and the last step, so that both name the same type to the platform.
 */
const TYPE = 'image-user-photo';

interface UploadInstructions {
  upload_url: string;
  /** Goes with the file as it is. */
  upload_data: Record<string, unknown>;
  /**
   * The form field under which the file is sent; the platform chooses it with each set of
   * instructions.
   */
  file_parameter_name: string;
  /**
   * Plays no part in the request to the storage; confirmUpload sends it back to the platform.
   */
  upload_token: string;
}

/** Uploads the picture and returns its id, which can then be given to the user. */
export async function uploadPicture(picture: PickedImage): Promise<string> {
  // The platform would take a later step for the next user's.
  const instructions = await whileSameAccount(getUploadToken());
  await whileSameAccount(uploadToStorage(picture, instructions));
  return whileSameAccount(confirmUpload(instructions));
}

async function getUploadToken(): Promise<UploadInstructions> {
  try {
    // The type argument only describes the expected shape, so each field is still checked below.
    // Missing upload_data becomes an empty object, while a missing address, field name or token
    // throws.
    const response = asRecord<UploadInstructions>(await platformApi.get('media/upload/', { type: TYPE }));
    return {
      upload_url: required(asText(response?.upload_url), 'upload_url'),
      upload_data: asRecord(response?.upload_data) ?? {},
      file_parameter_name: required(asText(response?.file_parameter_name), 'file_parameter_name'),
      upload_token: required(asText(response?.upload_token), 'upload_token'),
    };
  } catch (error) {
    Logger.log('Error getting upload token:', error);
    // Callers get a plain Error with the cause as text, whereas the other two steps rethrow the
    // original error.
    throw new Error(`Error getting upload token: ${error}`);
  }
}

async function uploadToStorage(
  { uri = '', type = 'image/jpeg', fileName = 'picture.jpg' }: PickedImage,
  { upload_url, upload_data, file_parameter_name }: UploadInstructions,
) {
  try {
    const form = new FormData();
    // Form fields carry text, so other values are converted: a number 5 goes out as "5".
    for (const [name, value] of Object.entries(upload_data)) form.append(name, String(value));
    // A storage ignores the fields that follow the file.
    await appendFile(form, file_parameter_name, { uri, type, name: fileName });
    // The query may carry a signature.
    Logger.log('Uploading image to storage:', upload_url.split('?')[0]);
    // Goes to the address from the instructions without the user's access token or cookies, and
    // under the time limit meant for uploads.
    const response = await abortInTime(
      signal => fetch(upload_url, { method: 'POST', body: form, credentials: 'omit', signal }),
      { timeoutMs: timeLimits.upload },
    );
    // fetch also resolves on a status such as 403; without this check, confirmUpload would run for
    // a file that the storage refused.
    if (!response.ok) throw new Error(`Upload failed with status: ${response.statusText}`);
    Logger.log('Image uploaded to storage successfully');
  } catch (error) {
    Logger.log('Error uploading image:', error);
    throw error;
  }
}

async function confirmUpload({ upload_token }: UploadInstructions): Promise<string> {
  try {
    const image = asRecord(await platformApi.post(`media/upload/?type=${TYPE}`, { upload_token }));
    // The id may come as text or as a number; without one this throws, so the caller can't assign
    // a picture that has no id.
    return required(asTextOrDigits(image?.id), 'id');
  } catch (error) {
    Logger.log('Error confirming upload:', error);
    throw error;
  }
}
