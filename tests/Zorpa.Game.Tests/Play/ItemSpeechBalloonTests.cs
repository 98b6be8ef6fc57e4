/*
 * Shows two messages in the speech balloon of a running stage and checks that its frame follows
 * the height of the words. A step is taken after each message, so that the sizes are read once the
 * layout has been done.
 */
namespace Zorpa.Tests;

public sealed class ItemSpeechBalloonTests : StageScreenTest
{
    [Fact]
    public void It_is_as_high_as_its_words_need_and_in_nobodys_way()
    {
        Enter();
        var balloon = UIManager.ShowUI<ItemSpeechBalloon>()!;
        var (frame, words) = (balloon.Object.At("Balloon")!.Area!, balloon.Object.FindNamed("Words")!);
        balloon.ShowEndMessage();
        Host.Step();
        var (low, text) = (frame.Size.Y, words.Need<Text>().Value);
        // The frame is the height of the words plus a fixed margin, and must be so again after the
        // second, longer message.
        Assert.Equal(words.Area!.Size.Y + balloon.HeightOffset, low);

        balloon.ShowItemDescMessage("item_in_hammer_big");
        Host.Step();
        Assert.Equal(words.Area.Size.Y + balloon.HeightOffset, frame.Size.Y);
        Assert.True(frame.Size.Y > low);
        Assert.NotEqual(text, words.Need<Text>().Value);
        Assert.Equal(System.Numerics.Quaternion.Identity, frame.Transform.LocalRotation);
        // A tap on the frame must not be caught by the balloon. Hitting nothing also passes, since
        // null differs from the name.
        Assert.NotEqual("Ingame_ItemSpeechBalloon(Clone)", Host.Tap(frame.Object)?.Path.Split('/')[^1]);
    }
}
