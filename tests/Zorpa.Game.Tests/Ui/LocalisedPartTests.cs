/*
 * Checks two template parts that depend on the player's language, and the cutting of long words.
 * Make registers the given markup as the template Card and loads it as an asset, so a part goes
 * through the same loading as a real one before a test reads its size, value or sprite.
 */
namespace Zorpa.Tests;

/// <summary>Texts and pictures that look different in each language.</summary>
public sealed class LocalisedPartTests : ScreenTest
{
    [Theory]
    [InlineData("clear_home", "th", 36)]
    [InlineData("clear_home", "ko", 42)]
    [InlineData("missing", "th", 30)]
    public void Letters_follow_the_language_at_each_appearance(string set, string language, float size)
    {
        var text = Make($"<TextExpension size='30' tempDataSetKey='{set}'/>").Need<TextExpension>();
        // The part was made under the earlier language, so it has to be hidden and shown again
        // after the change for the new size to be taken.
        text.Object.IsActive = false;
        Setting.Language = language;
        text.Object.IsActive = true;
        Assert.Equal(size, text.Size);
    }

    [Fact]
    public void Words_that_are_too_long_are_cut_wherever_they_come_from()
    {
        var text = Make("<TextExpension text='A whole town' useShortListWord='true' limitedCharacterCount='5'/>").Need<TextExpension>();
        // The limit counts the letters kept, space included, and the dots come on top; "Wenri" has
        // exactly five and stays whole.
        Assert.Equal("A who...", text.Value);
        text.Value = "Wenri";
        Assert.Equal("Wenri", text.Value);
    }

    [Theory]
    [InlineData("ko", "textballoon/emoji_wenri")]
    [InlineData("tw", "interface/coin")]
    public void A_picture_changes_where_there_is_one_for_the_language(string language, string shown)
    {
        Setting.Language = language;
        var picture = Make("<ImageExpension sprite='interface/coin' atlasName='ui_textballoon_atlas' koImageName='emoji_wenri'/>").Need<ImageExpension>();
        Host.Step();
        Assert.Equal((shown, false), (picture.Sprite!.Name, picture.IsTouchable));
    }

    private SceneObject Make(string part)
    {
        Template("Card", part);
        return QuentaResources.GetAssetInstance<SceneObject>("ui", "Card")!;
    }
}
