/*
 * Drives the sample scene of the SDK as a developer would, finding buttons, fields and lists by
 * the words on them or beside them. The constructor opens the scene; Press, Type and Pick act on
 * it and let the host step so that the page can follow. Results are read from the console text,
 * from the platform's own objects or from a scripted web server. Pages must be entered in order,
 * since a button that isn't on the current page fails the test.
 */
using Zorpa.Sdk;

namespace Zorpa.Tests;

public sealed class OstrelSDKSampleTests : RealServerTest
{
    public OstrelSDKSampleTests() => Open();

    /// <summary>
    /// Looked up at each use, because a change of scene brings another sample.
    /// </summary>
    private OstrelSDKSample Sample => Host.Scenes.Find<OstrelSDKSample>()!;

    private string Console => Sample.Object.Find<Text>()!.Value;

    /// <summary>
    /// A button without words counts as "", so that the list can still be compared and printed.
    /// </summary>
    private IEnumerable<string> Buttons => Sample.Object.FindAll<Button>().Select(button => button.Object.Find<Text>()?.Value ?? "");

    [Fact]
    public void What_is_typed_on_the_first_page_is_what_the_platform_starts_with()
    {
        Press("Configuration");
        Type("Max Cache Size(MB): ", "2");
        // Not a number: the configuration shown below still has 3 operations.
        Type("Max Operations: ", "many");
        // The empty entry and the spaces must go; the field then reads "a.invalid;b.invalid;".
        Type("QJV Valid Host(seperator(;)): ", " a.invalid;; b.invalid ");
        Pick("UI Language: ", "OstrelKorean");
        Host.Step(5);
        // Words is what the field draws, here dots only, while Value holds what was entered.
        Assert.Matches("^•+$", Field("Vulm Stability Key: ").Words.Value);
        Assert.Equal("Set Language: OstrelKorean", Console.Trim());
        Press("Back", "SDK");
        Assert.Equal(["Back", "Clear Console", "Change Scene", "Init"], Buttons);

        Press("Init");
        Assert.Contains("initialize callback: True", Console);
        var platform = OstrelSDK.getInstance();
        // The 2 megabytes typed above arrive as bytes: 2 << 20 = 2,097,152.
        Assert.Equal((2 << 20, OstrelLanguage.OstrelKorean), (platform.getMaxNetworkCacheSize(), platform.getUILanguage()));
        Press("Back", "Configuration", "Clear Console", "Show Configuration");
        Assert.Contains("maxOperation: 3,", Console);
        Assert.Contains("stabilityKey: True", Console);
        Assert.Equal("a.invalid;b.invalid;", Field("QJV Valid Host(seperator(;)): ").Value);
    }

    [Fact]
    public void The_platform_is_answered_in_a_window_and_no_token_is_shown()
    {
        SignIn();
        Open();
        var auth = AuthManager.getInstance();
        // Taken before the login, since loading the other data must end with a different key.
        var key = auth.getUserKey();
        // Has to be there before the login, which must then lead to the choice "Load data".
        Host.Storage.Write("platform.json", """{ "accountsHaveTowns": true }"""u8);
        Press("Auth", "VESSA Login");
        Host.Step(60);
        Host.Tap(Host.Scenes.Find<Sheet>()!.Object.FindAll<Button>()[0].Object);
        Assert.True(Host.StepUntil(() => Buttons.Contains("Load data")), Console);
        // While the question is open, its window takes the place of the usual buttons.
        Assert.DoesNotContain("Clear Console", Buttons);
        Press("Load data", "Get Web Cookie", "Back", "SDK", "Show SDK Info");
        Assert.Contains("User data migration: Load previous user data", Console);
        Assert.Contains("AccessToken:        True;", Console);
        Assert.NotEqual(key, auth.getUserKey());
        // The console tells that there is a token, with "True", but not the token itself.
        Assert.DoesNotContain(auth.getAccessToken(), Console);
    }

    [Fact]
    public void A_request_goes_out_as_it_was_written()
    {
        // The answer has five letters but six bytes, as ö takes two in UTF-8; the console must
        // count bytes and still show the letters.
        using var web = new ScriptedServer { Answer = _ => new Answer(200, "schön"u8.ToArray(), Cookie: "secret=1") };
        Press("SDK", "Init", "Back", "Network");
        Pick("Method: ", "POST");
        Type("URL: ", $"{web.Address}");
        // Only the first colon parts name from value, or the Origin would be cut short, and spaces
        // around both go. The pieces without a colon, a name or a value must not keep the request
        // from going out.
        Type("Headers(split with ';'): ", "Accept: text/plain; Origin:http://a.invalid:80 ;alone; :x; y: ;Authorization: secret");
        Type("Body: ", "süß");
        Press("Send");
        Assert.True(Host.StepUntil(() => Console.Contains("6bytesschön", StringComparison.Ordinal), limit: 120), Console);
        var call = Assert.Single(web.Calls);
        Assert.Equal(("text/plain", "http://a.invalid:80", "secret"), (call.Headers["Accept"], call.Headers["Origin"], call.Headers["Authorization"]));
        Assert.Equal("süß"u8.ToArray(), call.Body);
        // Covers two things at once: the Authorization header that was sent and the cookie that
        // came back.
        Assert.DoesNotContain("secret", Console);
    }

    [Fact]
    public void The_console_outlives_its_scene()
    {
        Press("Change Scene");
        Assert.True(Host.StepUntil(() => Host.Scenes.Active.Name == "OstrelSDKSampleAgain"));
        Host.Step(2);
        // Written in the scene before and read in this one.
        Assert.Equal("Change to scene 1", Console.Trim());
        Press("Change Scene");
        Assert.True(Host.StepUntil(() => Host.Scenes.Active.Name == "OstrelSDKSample"));
    }

    [Fact]
    public void Dates_are_written_by_the_codes_of_C()
    {
        var (now, platform) = (Host.Settings.Time.GetLocalNow(), OstrelSDK.getInstance());
        // .NET writes the zone as +02:00, but %z in C gives +0200, so the colon is taken out.
        var zone = $"{now:zzz}".Replace(":", "", StringComparison.Ordinal);
        Assert.Equal($"{now:yyyy-MM-ddTHH:mm:ss}.000{zone}", platform.getFormatString("%Y-%m-%dT%H:%M:%S.000%z"));
        // A doubled percent sign becomes one, and a code that isn't known stays as it is.
        Assert.Equal("100% %Q", platform.getFormatString("100%% %Q"));
    }

    private void Open()
    {
        Showcase.Open(Host, "OstrelSDKSample");
        Host.Step(2);
    }

    /// <summary>As a tap would, but also beyond the lower edge of the screen.</summary>
    private void Press(params string[] names)
    {
        foreach (var name in names)
        {
            // The words must match exactly; the message lists the buttons there are, as a wrong
            // page is the likeliest cause.
            var button = Sample.Object.FindAll<Button>().Find(button => button.Object.Find<Text>()?.Value == name);
            Assert.True(button.Exists(), $"There is no button \"{name}\", but {string.Join(", ", Buttons)}. {Console}");
            button.Click();
            // Lets the page change before the next name is looked for.
            Host.Step(5);
        }
    }

    private InputField Field(string label) => Beside(label).Need<InputField>();

    /// <summary>
    /// Replaces what the field holds: without selecting and deleting first, the text would join a
    /// value already there. Enter ends the entry.
    /// </summary>
    private void Type(string label, string text)
    {
        Field(label).Edit();
        Host.Press(EditingKey.SelectAll, EditingKey.Delete);
        Host.Type(text);
        Host.Press(EditingKey.Enter);
        Host.Step(2);
    }

    /// <summary>
    /// The options are buttons of the list that opens, so the list has to be open before one can be
    /// clicked. An option that isn't there throws.
    /// </summary>
    private void Pick(string label, string option)
    {
        var list = Beside(label).Need<DropDown>();
        list.Open();
        list.List.Object.FindAll<Button>().First(button => button.Object.Find<Text>()!.Value == option).Click();
        Host.Step(2);
    }

    /// <summary>
    /// A label and its control are neighbours under one parent, the control right after the label.
    /// The label must be given exactly, with its colon and last space.
    /// </summary>
    private SceneObject Beside(string label)
    {
        var words = Sample.Object.FindAll<Text>().First(text => text.Value == label).Object;
        return words.Parent!.Children[words.SiblingIndex + 1];
    }
}
