namespace Zorpa.Sdk;

public sealed partial class FacebookProviderGraphInterface
{
    public sealed class GameRequestContent : Record<GameRequestContent>
    {
        public string message { get; set; } = "";
        public string title { get; set; } = "";

        /// <summary>Goes along unseen.</summary>
        public string data { get; set; } = "";

        public ActionType actionType { get; set; }

        /// <summary>What is sent or asked for.</summary>
        public string objectId { get; set; } = "";

        /// <summary>Who can be chosen.</summary>
        public Filters filters { get; set; }

        /// <summary>Friends who are shown first.</summary>
        public StringList? suggestions { get; set; }

        public enum ActionType { NONE, SEND, ASKFOR, TURN }

        public enum Filters { APP_NONE, APP_USERS, APP_NON_USERS }
    }

    public sealed class PostLinkContent : Record<PostLinkContent>
    {
        public string contentDescription { get; set; } = "";
        public string contentTitle { get; set; } = "";
        public string imageUrl { get; set; } = "";
        public string contentUrl { get; set; } = "";
    }
}
