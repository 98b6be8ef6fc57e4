using System.Net;
using Google.Protobuf;
using PB.Common;

namespace Zorpa;

public static partial class Server
{
    /// <summary>What an error leads to: a word to the caller, to the player, or back to the title.</summary>
    public sealed partial class Http
    {
        private const long Banned = 1024;

        /// <summary>The player signed in elsewhere. Whoever hears of it needs to do nothing: the way leads to the title.</summary>
        internal const long Unauthorized = 401;

        /// <summary>Only a numbered refusal has a code of its own.</summary>
        private static long GetErrorCode(WebReply reply) => reply.Status switch
        {
            HttpStatusCode.Unauthorized => Unauthorized,
            HttpStatusCode.BadRequest => ReadFailure(reply).ErrorCode,
            _ => 0,
        };

        private static string BuildErrorMessage(WebReply reply) => reply.Status switch
        {
            HttpStatusCode.BadRequest or HttpStatusCode.Forbidden => ReadFailure(reply).ToErrorMessage(),
            HttpStatusCode.Unauthorized => "#warning_DuplicateLoginError",
            HttpStatusCode.InternalServerError => PBExtension.ConnectFail,
            _ => PBExtension.UnknownError,
        };

        private static PBFailResponse ReadFailure(WebReply reply)
        {
            try
            {
                return Message.Create<PBFailResponse>(reply.Body);
            }
            catch (InvalidProtocolBufferException)
            {
                return new PBFailResponse();
            }
        }

        /// <summary>An error that the server reports is final.</summary>
        private bool Refuse(PostRequest request, WebReply reply)
        {
            var (code, message) = (GetErrorCode(reply), BuildErrorMessage(reply));
            OstrelService.VulmError($"{request.Name}\n{Localizator.ToLocalString(message)}", "", "");
            _requestQueue.Remove(request);
            switch (code)
            {
                case Banned:
                    Try(request, () => AppDirector.ShowBanDialogue(message));
                    break;
                case Unauthorized when request.IsRefusalTyped:
                    EmptyQueue();
                    Try(request, () => AppDirector.ShowErrorDialogue(message, isGoToLogin: true));
                    break;
                case Unauthorized:
                    Try(request, () => AppDirector.ShowErrorDialogue(message, isGoToLogin: true));
                    Try(request, () => request.Fail(code));
                    break;
                case var _ when PBExtension.IsAboutProgress(code) && !request.HandlesLoss:
                    LeadToTitle(request, message);
                    break;
                default:
                    if (!request.HandlesErrors) Try(request, () => AppDirector.ShowErrorDialogue(message));
                    Try(request, () => request.Fail(code));
                    break;
            }
            return true;
        }

        /// <summary>No connection: the way leads back to the title, for this request and for all that wait.</summary>
        private void GiveUp(PostRequest request, string error)
        {
            // The dialogue tells players that there is no connection; here stands why. Unreadable replies were told before.
            if (error != "") Host.Log.Warning(null, $"{request.Name} got no answer: {error}");
            Current.IsReachable = error == "";
            if (request.HandlesLoss)
            {
                _requestQueue.Remove(request);
                Try(request, () => request.Fail(0));
            }
            else LeadToTitle(request, PBExtension.ConnectFail);
        }

        /// <summary>With this request all that wait are over.</summary>
        private void LeadToTitle(PostRequest request, string message)
        {
            // The dialogue is all that is heard of a typed one.
            if (request.IsRefusalTyped) _requestQueue.Remove(request);
            EmptyQueue();
            Try(request, () => AppDirector.ShowErrorDialogue(message, isGoToLogin: true));
        }
    }
}
