/*
 * Checks what holds for messages of any kind: their optional parts, who hears an answer, where
 * they lie and what happens if one can't be shown. The local Show passes its words both as the
 * description and as the beginning of what is noted in _heard, so an answer tells which message it
 * came from. Part looks on the ON_UI canvas and gives null for what isn't there.
 */
namespace Zorpa.Tests;

/// <summary>What all messages have in common.</summary>
public sealed class DialogueTests : ScreenTest
{
    private readonly List<string> _heard = [];

    public DialogueTests() => Localizator.PreInit();

    /// <summary>
    /// The expected text names the visible parts, and Ok is followed by the words on it. For
    /// hideXButton and hideOkButton the value false takes the button away; with true, or without
    /// the option, the button is there.
    /// </summary>
    [Theory]
    [InlineData("Ok OK Close")]
    [InlineData("Description Ok OK Close", "dscription", "words")]
    [InlineData("Description Ok OK", "dscription", "#ui_game_close", "hideXButton", false)]
    [InlineData("Ok OK Close", "dscription", "", "hideXButton", true)]
    [InlineData("Caution Close", "hideOkButton", false, "useCaution", true)]
    [InlineData("Ok #verbatim Close", "okButtonText", "#verbatim")]
    public void A_message_shows_what_it_is_told(string seen, params object[] options)
    {
        // What the one before said leaves no trace.
        Dialogue.Show<BaseDialogue>(Dialogue.Table("dscription", "old", "useCaution", true, "hideOkButton", false));
        Dialogue.Show<BaseDialogue>(Dialogue.Table(options));
        // The array sets the order of the names; where the parts lie on the screen isn't checked.
        var parts = new[] { "Caution", "Description", "Ok", "Close" }.Where(part => Part(part).Exists());
        Assert.Equal(seen, string.Join(' ', parts.Select(part => part == "Ok" ? $"Ok {Part("Ok")!.Find<Text>()!.Value}" : part)));
    }

    [Fact]
    public void Half_a_pair_of_options_is_told_and_the_message_has_none()
    {
        // Three arguments are a pair and a half. The table is then given up as a whole, including
        // the good pair, and the log says why.
        Assert.Null(Dialogue.Table("dscription", "#ui_game_close", "useCaution"));
        Assert.Equal("Tween Error: Hash requires an even number of arguments!", Assert.Single(Logged));
        Assert.Null(Dialogue.Show<BaseDialogue>(null)!.Object.FindNamed("Description"));
    }

    [Fact]
    public void Fingers_answer_the_last_message_of_a_kind_and_only_that_one()
    {
        // The second message of the kind replaces the first, whose actions are dropped without
        // being called.
        Show<ImagePopup>("first");
        Show<ImagePopup>("second", "imageType", "Sad");
        Host.Step(30);
        Host.Tap(Part("Ok")!);
        Assert.Equal(["second ok"], _heard);
        Assert.Null(Part("Ok"));

        Show<BaseDialogue>("third", "dontCloseOkButton", true);
        Host.Step(30);
        // With dontCloseOkButton the message answers and stays, so Close can still be tapped and
        // is heard as well.
        Host.Tap(Part("Ok")!);
        Host.Tap(Part("Close")!);
        Assert.Equal(["second ok", "third ok", "third cancel"], _heard);
        Assert.Null(Part("Ok"));
    }

    [Fact]
    public void A_message_frees_locked_screens_and_lies_above_them()
    {
        Template<FirstScreen>("canvas='ON_UI'");
        UIManager.GenerateManager();
        var screen = UIManager.ShowUI<FirstScreen>()!;
        UIManager.DisableTouchCanvasGroup([screen]);
        Show<BaseDialogue>("free");
        // The locked screen is back below its own canvas once the message has come, yet the tap
        // that follows reaches the message.
        Assert.Equal(Canvas(UICanvasType.ON_UI), screen.Object.Parent);
        Host.Step(30);
        Host.Tap(Part("Ok")!);
        Assert.Equal(["free ok"], _heard);
    }

    [Fact]
    public void A_message_can_be_read_before_there_are_screens_and_after_they_were_made_anew()
    {
        // No screens have been set up at this point, so the message has to get along without them.
        Show<BaseDialogue>("start-up");
        Assert.Equal("start-up", Read<BaseDialogue>());
        UIManager.OnLoadIntro();
        Show<BaseDialogue>("title");
        Assert.Equal("title", Read<BaseDialogue>());
        Enter("HomeScene");
        UIManager.ResetUiInstance();
        Show<BaseDialogue>("home");
        Assert.Equal(("home", 0), (Read<BaseDialogue>(), Logged.Count));
    }

    [Fact]
    public void What_nobody_can_show_stands_in_the_log()
    {
        // No message can be made for this class: the caller gets null, and the description goes to
        // the log behind the name of the class.
        Assert.Null(Dialogue.Show<UnknownDialogue>(Dialogue.Table("dscription", "lost?")));
        Assert.Equal("UnknownDialogue: lost?", Assert.Single(Logged));
    }

    private void Show<T>(string words, params object[] options) where T : BaseDialogue => Dialogue.Show<T>(
        Dialogue.Table(["dscription", words, .. options]), () => _heard.Add($"{words} ok"), () => _heard.Add($"{words} cancel"));

    private static SceneObject? Part(string name) => Canvas(UICanvasType.ON_UI).FindNamed(name);

    private sealed class UnknownDialogue : BaseDialogue;
}
