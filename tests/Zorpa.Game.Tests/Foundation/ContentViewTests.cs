/*
 * Checks how a view controller reuses its entries: collected ones are hidden and handed out again,
 * and a new one is made only when none waits. Entry asks for renewal, and EntryList answers by
 * collecting its entries and showing one.
 */
namespace Zorpa.Tests;

public sealed class ContentViewTests : ResourceTest
{
    [Fact]
    public void Entries_are_made_once_and_shown_in_the_order_of_asking()
    {
        BuiltIn("ui", ("entry", "<template name='Entry' rect='center 0,0 400,80'><Entry/></template>"));
        var screen = new SceneObject("Screen").Add<EntryList>();
        screen.Init(new SceneObject("Canvas"));
        screen.CloseUI();

        screen.ShowUI();
        screen.Show(3);
        var made = screen.Shown;
        screen.CloseUI();
        Assert.Empty(screen.Shown);

        screen.ShowUI();
        screen.Show(4);
        // The three collected entries come back in reverse order; only the fourth is new.
        Assert.Equal(made.Reverse<Entry>(), screen.Shown.Take(3));
        Assert.Equal(4, screen.Object.FindAll<Entry>(withInactive: true).Count);

        screen.Shown[0].Change();
        var single = Assert.Single(screen.Shown);
        screen.Remove(single);
        // Collecting twice must not make the entry wait twice, or Show(2) would hand out the same
        // one both times.
        screen.Remove(single);
        screen.Show(2);
        Assert.Equal(2, screen.Shown.Count);
        Assert.Empty(Logged);
    }
}

[Bundleable("Entry")]
public sealed class Entry : BaseView
{
    public void Change() => RenewContentView();
}

public sealed class EntryList : BaseViewController
{
    public List<Entry> Shown => Object.FindAll<Entry>();

    public void Show(int count)
    {
        for (var i = 0; i < count; i++) GetContentItem<Entry>();
    }

    public void Remove(Entry entry) => CollectContentItem(entry);

    public override void RenewContentView()
    {
        CollectAll<Entry>();
        Show(1);
    }

    protected override void OnInit() => SetHolder(Object);
}
