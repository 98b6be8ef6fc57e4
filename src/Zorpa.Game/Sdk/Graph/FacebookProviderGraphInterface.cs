using PB.Platform;

namespace Zorpa.Sdk;

/// <summary>Game requests to friends, and links for all of them to see.</summary>
public sealed partial class FacebookProviderGraphInterface : GraphProvider
{
    public delegate void SendGameRequestCallbackDelegate(bool isSuccess, string? recipients, Error? error);

    public delegate void PostActivityCallbackDelegate(bool isSuccess, string? postId, Error? error);

    internal FacebookProviderGraphInterface() { }

    public static string moduleVersion => BuildSetting.Version;

    public static AuthProvider ProviderId() => AuthProvider.AuthProviderFACEBOOK;

    /// <summary>Without receivers the player chooses one. The answer has the keys of all whom it reached, between ";".</summary>
    public void sendGameRequest(
        int graphEventType, StringList providerKeyListOfReceivers, GameRequestContent content,
        SendGameRequestCallbackDelegate? callback, Delivery delivery)
    {
        var post = new PBFriendPost
        {
            Kind = graphEventType,
            Receivers = { providerKeyListOfReceivers },
            Title = content.title,
            Text = content.message,
        };
        var choice = Copies.Of(content);
        Call(() => Native.Send(post, choice.filters, choice.suggestions), delivery, (sent, error) =>
            callback?.Invoke(error is null, sent is null ? null : string.Join(';', sent.Receivers), error));
    }

    public void postActivity(PostLinkContent content, PostActivityCallbackDelegate? callback, Delivery delivery)
    {
        var post = new PBFriendPost
        {
            Title = content.contentTitle,
            Text = content.contentDescription,
            Link = content.contentUrl,
        };
        Call(() => Native.Publish(post), delivery, (sent, error) => callback?.Invoke(error is null, sent?.PostId, error));
    }
}
