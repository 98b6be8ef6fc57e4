/*
 * Checks sharing through ShareComponent and through the Sharing helper, both of which leave their
 * result in the clipboard. The component yields a service that takes requests, and the end of a
 * share is told when the dispatcher is asked to Dispatch.
 */
using VessaCorp.Skarn.Sharing;

namespace Zorpa.Tests;

public sealed class SharingTests : GameTest
{
    private readonly List<string> _heard = [];

    [Fact]
    public void A_picture_is_there_to_be_pasted_and_its_end_is_told_once()
    {
        Host.Storage.Write("photo.png", "PNG"u8);
        using var component = new ShareComponent();
        component.Initialize("ZORPA", Phase.Release);
        var service = (OSService)component;
        using var dispatcher = (OSEventDispatcher)service;
        ((OSEvent)service).SetIOSEventFinishedCallback((result, _) => _heard.Add($"{result.Succeeded}"));
        using var request = new OSRequest();
        request.SetText("Look!");
        request.SetFilePath(Host.Storage.Find("photo.png"));
        service.Share(request);
        Assert.Empty(_heard);
        // Both calls run, as the first returns true. The second returns true as well but finds
        // nothing left to tell.
        Assert.True(dispatcher.Dispatch() && dispatcher.Dispatch());
        Assert.Equal(["True"], _heard);
        Assert.Equal(("Look!", 3), (Host.Clipboard.Text, Host.Clipboard.Picture.Length));

        service.Share(request);
        // The component goes while the end of the second share is still waiting. The dispatcher
        // works until it is disposed itself, but that end is not told, so _heard keeps one entry.
        component.Dispose();
        Assert.True(dispatcher.Dispatch());
        dispatcher.Dispose();
        Assert.False(dispatcher.Dispatch());
        Assert.Single(_heard);
        // The conversion runs code of its own, since a plain cast could not throw this exception.
        Assert.Throws<ObjectDisposedException>(() => (OSService)component);
    }

    [Fact]
    public void What_cannot_be_shared_leaves_the_clipboard_alone_and_the_next_can()
    {
        var view = new SceneObject("View").Add<Flag>();
        // A file that can't be read fails the whole share, so the text isn't copied either.
        Sharing.Share("Lost", Host.Storage.Find("none.png"), view);
        Assert.Equal("", Host.Clipboard.Text);
        Assert.Contains("can't be read", Assert.Single(Logged));

        Sharing.Share("Look!", "", view);
        Sharing.Share("And look!", "", view);
        // The view is gone before the host steps; the last text must still arrive, with nothing
        // more logged.
        view.Object.Destroy();
        Host.Step(60);
        Assert.Equal("And look!", Host.Clipboard.Text);
        Assert.Single(Logged);
    }

    private sealed class Flag : Component;
}
