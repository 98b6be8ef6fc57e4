/*
 * Writes a notice file for a local server, lets the game ask for it and compares what the player
 * gets to hear. Check runs one such question and adds to _heard "on" when the player may go on,
 * "failed" when there was no answer, or the title of the message that is open. What the server
 * logs about the file gathers in _told. A test has to call Write before the Check that should see
 * the notices.
 */
using System.Text;
using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>What the server's people write, and what becomes of it before the player may go on.</summary>
public sealed class NoticeTests : LocalServerTest
{
    private readonly string _file;
    /// <summary>
    /// Filled by the server's log; it must be the same list that went into the settings.
    /// </summary>
    private readonly List<string> _told;
    private readonly List<string> _heard = [];

    /// <summary>
    /// The base class needs the file name and the list before this class can set its fields, so
    /// both are made here and passed on. The new Guid gives each test a file of its own.
    /// </summary>
    public NoticeTests() : this(Path.Combine(Path.GetTempPath(), $"notices-{Guid.NewGuid():N}.json"), []) { }

    private NoticeTests(string file, List<string> told) : base(new ServerSettings { Notices = file, Log = told.Add })
    {
        (_file, _told) = (file, told);
        Enter("OstrelScene");
        Localizator.PreInit();
        StartPlatform();
    }

    /// <summary>
    /// SYSTEM and PAGE stop nobody. FORCE_UPDATE goes before MAINTENANCE and MAINTENANCE before
    /// UPDATE, though each stands second in its list. Comments and trailing commas are allowed, and
    /// SUSPENDED or DELETED notices are passed over.
    /// </summary>
    [Theory]
    [InlineData("{}", "on")]
    [InlineData("""{ "notices": [{ "type": "SYSTEM", "title": "a" }, { "type": "PAGE", "title": "b" }] }""", "on")]
    [InlineData("""{ "notices": [{ "type": "MAINTENANCE", "title": "a" }, { "type": "FORCE_UPDATE", "title": "b" }] }""", "b")]
    [InlineData("""{ "notices": [{ "type": "UPDATE", "title": "a" }, { "type": "MAINTENANCE", "title": "b" }] }""", "b")]
    [InlineData("""{ "notices": [{ "type": "UPDATE", "title": "a" /* soon */ }], }""", "a")]
    [InlineData("""{ "notices": [{ "type": "FORCE_UPDATE", "status": "SUSPENDED", "title": "a" }] }""", "on")]
    [InlineData("""
        { "notices": [{ "type": "MAINTENANCE", "status": "DELETED", "title": "a" }, { "type": "MAINTENANCE", "title": "b" }] }
        """, "b")]
    public void An_open_notice_stops_whom_it_concerns(string notices, string heard)
    {
        Write(notices);
        Check();
        // Exactly one entry: a player who is stopped must not be let on at the same time.
        Assert.Equal([heard], _heard);
        Assert.False(LoadingManager.IsLoadingActive);
    }

    /// <summary>
    /// A file cut short, a misspelt name, a list instead of an object and a number instead of a
    /// list: each is logged once with the file's path, and the player goes on.
    /// </summary>
    [Theory]
    [InlineData("""{ "notices": [{ "type": "MAINTENANCE", "title": "a" }""")]
    [InlineData("""{ "notices": [{ "type": "MAINTENANCE", "titel": "a" }] }""")]
    [InlineData("""[]""")]
    [InlineData("""{ "notices": 3 }""")]
    public void A_mistake_in_the_file_is_told_and_stops_nobody(string notices)
    {
        Write(notices);
        Check();
        Assert.Equal(["on"], _heard);
        Assert.Contains(_file, Assert.Single(_told));
    }

    [Fact]
    public void Whoever_must_update_is_led_to_the_store_and_out_of_the_game()
    {
        var opened = new List<Uri>();
        Host.Web.Shown += opened.Add;
        Write("""{ "marketAppLink": "https://store.example/", "notices": [{ "type": "FORCE_UPDATE", "title": "a" }] }""");
        Check();
        Host.Scenes.Find<MessageDialogue>()!.OnClickOk();
        Host.Step(70);
        Assert.Equal("https://store.example/", Assert.Single(opened).AbsoluteUri);
        Assert.True(Host.IsQuitting);
        Assert.False(LoadingManager.IsLoadingActive);
    }

    [Fact]
    public void A_newer_game_is_offered_once()
    {
        Write("""{ "version": "9.9", "notices": [{ "type": "UPDATE", "title": "a" }] }""");
        Check();
        Host.Scenes.Find<MessageDialogue>()!.OnClickCancel();
        Check();
        // The first question shows "a", closing it lets the player on, and the second question
        // lets him on without a message.
        Assert.Equal(["a", "on", "on"], _heard);
        Assert.Equal("9.9", AppDirector.LatestVersion);
    }

    [Fact]
    public void Those_on_the_list_may_play_during_maintenance()
    {
        OstrelManager.GuestLogin(null, null);
        Assert.True(Host.StepUntil(() => OstrelManager.UserKey != ""));
        // The notice stays the same and just the key changes, so the list alone decides: the
        // stranger's key gives "a", the player's own "on".
        foreach (var key in new[] { "somebody else", OstrelManager.UserKey })
        {
            Write($$"""{ "whiteList": ["{{key}}"], "notices": [{ "type": "MAINTENANCE", "title": "a" }] }""");
            Check();
        }
        Assert.Equal(["a", "on"], _heard);
    }

    [Fact]
    public void Who_gets_no_answer_hears_so()
    {
        Host.Storage.Write("platform.json", """{ "failures": { "WUQNoticeService.getNotice": -63747 } }"""u8);
        Check();
        Assert.Equal(["failed"], _heard);
        Assert.False(LoadingManager.IsLoadingActive);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Comes after the base class has cleaned up. Delete doesn't mind a missing file, as in the
        // test that writes none.
        File.Delete(_file);
    }

    private void Write(string notices) => new Folder(Path.GetTempPath()).Write(Path.GetFileName(_file), Encoding.UTF8.GetBytes(notices));

    /// <summary>Notes the title of a message that asks the player something.</summary>
    private void Check()
    {
        // A message left from the question before would otherwise be found below and noted a
        // second time.
        Dialogue.Close<MessageDialogue>();
        OstrelManager.CheckNotice(() => _heard.Add("on"), () => _heard.Add("failed"));
        Host.Step(5);
        if (Host.Scenes.Find<MessageDialogue>() is { } message) _heard.Add(message.Object.FindNamed("Title")!.Find<Text>()!.Value);
    }
}
