/*
 * Sends messages to the player's friends through the platform. The shorter sendMessage overloads
 * fill in a default channel and then a default event type, each passing on to the next longer one;
 * the longest builds a PBFriendPost and hands it to Call with the caller's Delivery.
 */
using PB.Platform;

namespace Zorpa.Sdk;

/// <summary>Messages to friends.</summary>
public sealed class VessaProviderGraphInterface : GraphProvider
{
    /// <summary>
    /// From sendMessage, isSuccess is true exactly when error is null.
    /// </summary>
    public delegate void SendMessageCallbackDelegate(bool isSuccess, Error? error);

    internal VessaProviderGraphInterface() { }

    public static AuthProvider ProviderId() => AuthProvider.AuthProviderVESSA;

    public void sendMessage(
        int graphEventType, StringList providerKeyListOfReceivers, string messageContentJson,
        SendMessageCallbackDelegate? callback, Delivery delivery) =>
        sendMessage(
            graphEventType, providerKeyListOfReceivers, messageContentJson, callback, GraphService.DEFAULT_MESSAGE_CHANNEL, delivery);

    public void sendMessage(
        int graphEventType, StringList providerKeyListOfReceivers, string messageContentJson,
        SendMessageCallbackDelegate? callback, int toChannel, Delivery delivery) =>
        sendMessage(
            graphEventType, providerKeyListOfReceivers, messageContentJson, callback, toChannel,
            GraphService.DEFAULT_MESSAGE_EVENT_TYPE, delivery);

    /// <summary>Without receivers the player chooses one.</summary>
    public void sendMessage(
        int graphEventType, StringList providerKeyListOfReceivers, string messageContentJson,
        SendMessageCallbackDelegate? callback, int toChannel, string messageEventType, Delivery delivery)
    {
        // The braces around the receivers add to the collection that the post already has instead
        // of assigning a new one. The JSON goes into Text as it stands, unparsed.
        var post = new PBFriendPost
        {
            Kind = graphEventType,
            Receivers = { providerKeyListOfReceivers },
            Text = messageContentJson,
            Channel = toChannel,
            MessageType = messageEventType,
        };
        // The reply itself is dropped; only the error decides. With a null callback the call is
        // still made, and its outcome goes unheard.
        Call(() => Native.Send(post), delivery, (_, error) => callback?.Invoke(error is null, error));
    }
}
