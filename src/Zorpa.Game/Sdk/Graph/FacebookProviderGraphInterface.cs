namespace Zorpa.Sdk;

/// <summary>What only this provider offers.</summary>
[Later("friends, requests and posts")]
public sealed class FacebookProviderGraphInterface
{
    public delegate void SendGameRequestCallbackDelegate(bool isSuccess, string recipients, Error? error);

    public void sendGameRequest(
        int graphEventType, StringList providerKeyListOfReceivers, GameRequestContent content, SendGameRequestCallbackDelegate? callback,
        Delivery delivery)
    {
    }

    public sealed class GameRequestContent
    {
        public string title { get; set; } = "";
        public string message { get; set; } = "";
        public ActionType actionType { get; set; }
        public Filters filters { get; set; }

        public enum ActionType { NONE, SEND, ASKFOR, TURN }

        public enum Filters { APP_NONE, APP_USERS, APP_NON_USERS }
    }
}
