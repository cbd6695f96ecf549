import type { ApiError, ApiReply } from '@/core/types';

export type Success<Data> = (data: Data) => void;
/** The service's failure, or whatever `success` has thrown. */
export type Failure = (error: ApiError) => void;

/** Answers through callbacks. A reply that comes too late resolves with nothing and calls neither. */
export const answer = async <Reply>(
  request: Promise<Reply | undefined>,
  success: (reply: Reply) => void,
  failure: Failure = () => {},
) => {
  try {
    const reply = await request;
    if (reply) success(reply);
  } catch (error) {
    failure(error as ApiError);
  }
};

/** Gives a request callbacks for the data of its reply, after its own arguments. */
export const answering =
  <Args extends unknown[], Data>(send: (...args: Args) => Promise<ApiReply<Data>>) =>
  (...args: [...Required<Args>, success: Success<Data>, failure: Failure]) => {
    const own = args.slice(0, -2) as Args;
    const [success, failure] = args.slice(-2) as [Success<Data>, Failure];
    return answer(send(...own), ({ data }) => success(data), failure);
  };
