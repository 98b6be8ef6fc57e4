/*
 * Reads the debug texts that a stage puts on the screen. One test draws a small board, looks up
 * the list of popping cells and opens and closes it with taps; the other sets gauge values and
 * reads the gauge panel. Both need a few host steps between a change and the reading, which their
 * local helpers take care of.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>What developers see of a running stage.</summary>
public sealed class InGameDebugTests : StageScreenTest
{
    [Fact]
    public void The_panel_lists_where_three_would_pop_and_grows_with_a_tap()
    {
        UIManager.OnLoadInGame();
        Board("""
              a   b
            g   c   h
              a   a
            d   e   f
            """);
        new SceneObject("Tool").Add<InGameDebug>();
        Host.Step(2);
        var lines = List()!.Value.Split('\n');
        // The cell of c touches three a's, one above and two below, so one more a there makes the
        // 4.
        Assert.Contains($"{Game.Grid.AllCells.Single(cell => Sign(cell) == 'c').Pos3.ToKey()} / {Id('a').BubbleIdStr} / 4", lines);
        Assert.All(lines, line => Assert.True(line == "" || line.Contains(Id('a').BubbleIdStr)));

        // Lower than what listens.
        Tap(170, 200);
        Assert.NotNull(List());
        Tap(170, 170);
        Assert.Null(List());
        // Who begins to type wants to go on with that.
        Tap(100, 30);
        Host.Type("wenri");
        Assert.Equal("wenri", Host.Scenes.Find<InputField>()!.Value);
        Tap(520, 520);
        Assert.NotNull(List());

        // Told from the other texts by its " / "; null while the list is hidden.
        Text? List() => Host.Scenes.FindAll<Text>().Find(text => text.Value.Contains(" / "));

        void Tap(int x, int y)
        {
            // Here y counts down from the upper edge, while the host counts up from the lower one.
            Host.Tap(new Vector2(x, Host.Display.Size.Y - y));
            Host.Step(2);
        }
    }

    [Fact]
    public void The_gauges_of_a_stage_stand_there_in_numbers()
    {
        Enter();
        Game.Pops.RainbowCount = 12;
        Assert.Equal("Rainbow Gauge : 12", Read());
        QuentaResources.Mission("Snake")!.Need<PercentClearChecker>().Goal = 120;
        Assert.Equal("Rainbow Gauge : 12", Read());
        // The panel that is open keeps its text when the boss gets a goal; only opening it anew
        // adds the second gauge.
        UIManager.CloseUI<InGameDebugUI>();
        Assert.Equal("Rainbow Gauge : 12Boss Gauge : 120/120", Read());

        string Read()
        {
            if (!UIManager.IsActivated<InGameDebugUI>()) UIManager.ShowGaugeCount();
            Host.Step();
            return UIManager.GetUI<InGameDebugUI>()!.Object.Find<Text>()!.Value;
        }
    }
}
