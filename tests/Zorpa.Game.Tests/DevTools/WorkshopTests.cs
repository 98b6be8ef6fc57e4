/*
 * Walks through the developers' tools by tapping the buttons of the Workshop, which stays within
 * reach while scenes change. Open taps a button by its words and waits two steps; the tests open
 * the list with "Tools", choose a scene and wait until it is the current one.
 */
namespace Zorpa.Tests;

/// <summary>The way to the developers' tools.</summary>
public sealed class WorkshopTests : GameTest
{
    [Fact]
    public void Every_tool_with_a_scene_opens_from_any_other_and_leads_back_to_the_title()
    {
        Enter("Somewhere");
        Workshop.Open();
        Host.Step(2);
        Open("Tools");
        // The names come from the list itself, so a new tool is tested without a change here.
        // "Close" only shuts the list.
        var tools = Buttons().Select(NameOf).Except(["Close"]).ToList();
        Open("Close");
        Assert.Equal("Back to the title", tools[^1]);
        foreach (var tool in tools)
        {
            Open("Tools");
            Open(tool);
            // A tool bears the name of its scene, except for the last entry, which leads to the
            // title.
            var scene = tool == tools[^1] ? Scene.OSTREL_SCENE : tool;
            Assert.True(Host.StepUntil(() => SceneManager.IsScene(scene)), $"{tool} doesn't open. {string.Join('\n', Logged)}");
            Host.Step(10);
        }
        Assert.Empty(Logged);
    }

    [Fact]
    public void Nothing_of_the_town_hangs_over_a_tool()
    {
        SampleTown.Open(Host);
        // Made while the town is still there, so that the change of scene has something to clear
        // away.
        var balloon = UIManager.InstantiateBalloon(BalloonType.Speech, Home.Instance.Object, default)!;
        Workshop.Open();
        Host.Step(2);
        Open("Tools");
        Open("HomeDeviceTest");
        Assert.True(Host.StepUntil(() => SceneManager.IsScene("HomeDeviceTest")));
        Assert.False(balloon.Exists());
    }

    private void Open(string name)
    {
        // A real tap at the button's place, unlike Click, so it must be visible and not covered.
        Host.Tap(Buttons().Find(button => NameOf(button) == name)!.Object);
        Host.Step(2);
    }

    private List<Button> Buttons() => Host.Scenes.Find<Workshop>()!.Object.FindAll<Button>();

    private static string NameOf(Button button) => button.Object.Find<Text>()!.Value;
}
