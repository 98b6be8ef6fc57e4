using System.Collections;
using System.Globalization;

namespace Zorpa;

public static partial class Server
{
    /// <summary>Sends requests one at a time, in the order in which they were posted.</summary>
    public sealed partial class Http : Singleton<Http>
    {
        /// <summary>How often a request is sent before the connection counts as lost.</summary>
        private const int RETRY_NUM = 5;

        /// <summary>Seconds before the second attempt; each further one waits so much longer.</summary>
        private const float RetryDelay = 0.2f;

        private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

        /// <summary>The first one is under way.</summary>
        private readonly List<PostRequest> _requestQueue = [];

        /// <summary>A request that is still pending isn't posted again: the second caller hears nothing.</summary>
        public static void Post<T>(
            string uri, Message? request, Action<T>? callback, Action<long>? failCallback, bool isQuiet = false)
            where T : Message, new() =>
            Post(new PostRequest<T>(uri, request, callback, failCallback) { IsQuiet = isQuiet });

        public static void Post<T1, T2>(string uri, Message? request, Action<T1>? callback, Action<T2>? failCallback)
            where T1 : Message, new()
            where T2 : Message, new() =>
            Post(new PostRequest<T1, T2>(uri, request, callback, failCallback));

        public static bool IsPending(string uri) => Find(uri) is not null;

        public static void Cover(string uri) => Find(uri)?.Cover();

        /// <summary>Ends every request without a word to its caller.</summary>
        public static void StopAll()
        {
            if (!HasInstance()) return;
            Instance._requestQueue.Clear();
            Instance.StopRoutines();
        }

        /// <summary>Nobody sends any more while the game ends.</summary>
        internal static void Post(PostRequest request) => Instance?.Enqueue(request);

        private static PostRequest? Find(string uri) =>
            HasInstance() ? Instance._requestQueue.Find(pending => pending.Uri == uri) : null;

        private void Enqueue(PostRequest request)
        {
            var pending = Find(request.Uri);
            if (pending is null) _requestQueue.Add(request);
            if (!request.IsQuiet) (pending ?? request).Cover();
            if (pending is null) Run(Send(request));
        }

        private IEnumerator Send(PostRequest request)
        {
            try
            {
                int place;
                while ((place = _requestQueue.IndexOf(request)) > 0) yield return null;
                // The queue was emptied, and the caller knows.
                if (place < 0) yield break;

                if (!WebRequestHelper.Ready.IsCompleted) yield return WebRequestHelper.Ready;
                request.Trid ??= LocalMilliseconds();
                var error = "";
                for (var retryCount = 1; retryCount <= RETRY_NUM; retryCount++)
                {
                    var exchange = Exchange(CreateWebRequest(request.Uri, request.Body, request.Trid));
                    yield return exchange;
                    var reply = exchange.GetAwaiter().GetResult();
                    error = reply.Error;
                    Current.IsReachable |= !WebRequestHelper.IsConnectFail(reply);
                    // Real time, because a paused stage must not hold a request up.
                    if (WebRequestHelper.IsConnectFail(reply)) yield return Wait.RealSeconds(retryCount * RetryDelay);
                    else if (WebRequestHelper.HasError(reply) ? Refuse(request, reply) : Deliver(request, reply)) yield break;
                }
                GiveUp(request, error);
            }
            finally
            {
                // Nothing that goes wrong here may block the queue, or the screen. Whatever the caller asked for next covers it by now.
                _requestQueue.Remove(request);
                request.Uncover();
            }
        }

        private string LocalMilliseconds() =>
            Math.Round((Host.Settings.Time.GetLocalNow().DateTime - DateTime.UnixEpoch).TotalMilliseconds).ToString(CultureInfo.InvariantCulture);

        private static HttpRequestMessage CreateWebRequest(string apiUri, byte[]? body, string trid)
        {
            var message = new HttpRequestMessage(HttpMethod.Post, new Uri(apiUri, UriKind.Relative))
            {
                Content = new ByteArrayContent(body ?? []),
            };
            WebRequestHelper.BuildHeader(message, trid);
            if (body is not null) message.Content.Headers.ContentType = new("application/x-protobuf");
            return message;
        }

        /// <summary>A server that doesn't start is a lost connection like any other.</summary>
        private async Task<WebReply> Exchange(HttpRequestMessage message)
        {
            var (web, root) = (Host.Web, ServerAPI.API_ROOT);
            try
            {
                var server = await root.WaitAsync(Patience).ConfigureAwait(false);
                message.RequestUri = new Uri($"{server.AbsoluteUri.TrimEnd('/')}/{message.RequestUri}");
            }
            catch (Exception error)
            {
                return new WebReply(null, null, [], error.Message);
            }
            return await web.Send(message, Patience).ConfigureAwait(false);
        }

        /// <summary>False when the reply has to be asked for again.</summary>
        private bool Deliver(PostRequest request, WebReply reply)
        {
            if (reply.Headers!.TryGetValues("Set-Cookie", out var cookies) && cookies.LastOrDefault(cookie => cookie != "") is { } cookie)
                Cookie = cookie;
            Action tell;
            try
            {
                tell = request.Read(reply);
            }
            catch (Exception error)
            {
                OstrelService.VulmError(request.Name, "REQUEST_FAIL", error.StackTrace ?? "");
                if (!request.IsRefusalTyped) return false;
                _requestQueue.Remove(request);
                if (!request.HandlesErrors) Try(request, AppDirector.ShowUnreadableReply);
                Try(request, () => request.Fail(0));
                return true;
            }
            // Before anybody hears of the outcome: whatever a callback does, the next request can go.
            _requestQueue.Remove(request);
            Try(request, tell);
            return true;
        }

        /// <summary>Whoever still waits will not be served.</summary>
        private void EmptyQueue()
        {
            var waiting = _requestQueue.ToArray();
            _requestQueue.Clear();
            foreach (var request in waiting) Try(request, () => request.Fail(0));
        }

        /// <summary>An error in a callback or a dialogue is the end of it, not of what follows.</summary>
        private static void Try(PostRequest request, Action action)
        {
            try
            {
                action();
            }
            catch (Exception error)
            {
                OstrelService.VulmError(request.Name, request.Describe(error), error.StackTrace ?? "");
            }
        }
    }
}
