/*
 * Drives the popup that shows pages and follows the links between them, mostly through the shared
 * Host and the sample screen "Home_P_WebView". The language test builds a host of its own, because
 * the language belongs to the settings a host is created from. The constructor listens to
 * Host.Web.Shown, so _opened holds the addresses handed to the outside during a test. Title and
 * HasWayBack look the popup up on each read, so they tell its present state and need it to be
 * there.
 */
namespace Zorpa.Tests;

public sealed class PageTests : GameTest
{
    private readonly List<string> _opened = [];

    public PageTests() => Host.Web.Shown += address => _opened.Add(address.OriginalString);

    private List<WebView> Views => [.. Host.Scenes.FindAll<WebView>().Where(view => view.Exists())];
    private string Title => Host.Scenes.Find<HomeWebViewPopup>()!.Object.FindNamed("Title")!.Find<Text>()!.Value;
    private bool HasWayBack => Host.Scenes.Find<HomeWebViewPopup>()!.Object.FindNamed("Back").Exists();

    [Theory]
    [InlineData("en")]
    [InlineData("ja")]
    [InlineData("ko")]
    [InlineData("th")]
    [InlineData("tw")]
    public void Every_link_leads_to_a_page_with_words_in_every_language(string language)
    {
        using var host = new Host(Host.Settings with { Language = language });
        host.Log.Written += (_, text) => Logged.Add(text);
        Samples.Show(host, "Home_P_WebView");
        var popup = host.Scenes.Find<HomeWebViewPopup>()!;
        var seen = new HashSet<string>();
        Visit("ZORPA_help");
        // The ordinal sort takes the order of the visits out of the comparison; capitals come
        // before small letters, so "ZORPA_ebiz_rules" precedes "ZORPA_help".
        Assert.Equal(["GameGuide", "Terms", "ZORPA_ebiz_rules", "ZORPA_help", "ZORPA_sikin"], seen.Order(StringComparer.Ordinal));
        Assert.Empty(Logged);

        void Visit(string page)
        {
            // Pages can link back to one another; Add returns false for a page already visited,
            // which ends the recursion.
            if (!seen.Add(page)) return;
            popup.SetUrl(page);
            host.Step(2);
            // Keys of the localizer begin with '#', so such a text was left untranslated.
            Assert.DoesNotContain(popup.Object.FindAll<Text>(), text => text.Value.StartsWith('#'));
            // The targets are read into a list first, because each nested visit puts another page
            // into the same popup.
            foreach (var link in popup.Object.FindAll<PageLink>().Select(link => link.To).ToList()) Visit(link);
        }
    }

    [Fact]
    public void The_way_back_shows_where_there_is_one_and_leads_to_the_place_that_was_left()
    {
        Samples.Show(Host, "Home_P_WebView");
        Assert.Equal(("Help", false), (Title, HasWayBack));
        var list = Host.Scenes.Find<WebView>()!.Object.Need<ScrollView>();
        list.Position = new(0, 0.25f);

        Host.Scenes.FindAll<PageLink>().Single(link => link.To == "Terms").Object.Need<Button>().Click();
        Host.Step();
        // The new page begins at 1, so the 0.25 found after going back was remembered and not
        // merely left standing.
        Assert.Equal(("Terms", true, 1), (Title, HasWayBack, list.Position.Y));

        Host.Scenes.Find<HomeWebViewPopup>()!.OnClickBack();
        Host.Step();
        Assert.Equal(("Help", false), (Title, HasWayBack));
        Assert.Equal(0.25f, list.Position.Y, 0.01f);
    }

    [Fact]
    public void There_is_one_view_while_it_is_open_and_none_afterwards()
    {
        Samples.Show(Host, "Home_P_WebView");
        HomeWebViewPopup.Open("Terms", "#ui_option_btn_terms");
        Assert.Equal("Terms", Assert.Single(Views).Title is var title ? Localizator.ToLocalString(title) : "");
        UIManager.CloseUI<HomeWebViewPopup>();
        Assert.Empty(Views);
    }

    [Fact]
    public void What_lies_outside_opens_there_and_leaves_no_empty_frame()
    {
        Samples.Show(Host, "Home_P_WebView");
        HomeWebViewPopup.Open("https://zorpa.example/news", "");
        Assert.Equal(["https://zorpa.example/news"], _opened);
        Assert.False(UIManager.IsActivated<HomeWebViewPopup>());
    }
}
