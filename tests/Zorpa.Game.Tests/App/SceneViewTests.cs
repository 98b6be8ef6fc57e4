using System.Numerics;
using static Zorpa.SceneManager;

namespace Zorpa.Tests;

/// <summary>What a player sees and touches from step to step while scenes change, with the game's own cover.</summary>
public sealed class SceneViewTests : ScreenTest
{
    /// <summary>The cover leaves for one more step before it is called back.</summary>
    private const float OneStep = 0.1f;

    private int _finger;

    public SceneViewTests()
    {
        var downloads = new Downloads();
        downloads.Add("scenes", [], Scene("OstrelScene", "#FF0000", "<TitleBeginning/>"), Scene("InGameScene", "#00FF00", "<ReadyAtOnce/>"));
        downloads.End();
        UIManager.GenerateManager();
        Host.Display.Resize(new Vector2(32, 57));
        LoadOstrelScene();
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END));
    }

    /// <summary>How much of the green stage comes through; a gap that shows neither scene nor cover is black.</summary>
    private float StageSeen
    {
        get
        {
            var colour = Host.Picture()[1, 1];
            Assert.True(colour.R + colour.G + colour.B > 0.5f);
            return Math.Max(0, colour.G - Math.Max(colour.R, colour.B));
        }
    }

    [Fact]
    public void Whenever_the_way_leads_back_to_the_title_no_more_is_seen_of_the_other_scene_and_no_finger_reaches_one()
    {
        for (var moment = 0; LoadStage(moment); moment++)
        {
            var seen = StageSeen;
            LoadOstrelScene();
            do
            {
                TouchAndStep();
                Assert.InRange(StageSeen, 0, seen + OneStep);
            }
            while (State != SceneLoadingState.END);
            Assert.Equal(1, Host.Picture()[1, 1].R);
        }
        Assert.Equal(1, StageSeen);
        Assert.Empty(Logged);
    }

    /// <summary>False when the stage is fully there after so many steps.</summary>
    private bool LoadStage(int steps)
    {
        LoadGameScene();
        for (; steps > 0; steps--) TouchAndStep();
        return State != SceneLoadingState.END;
    }

    private void TouchAndStep()
    {
        Host.Touches.Release(_finger);
        Host.Touches.Press(++_finger, Host.Display.Size / 2);
        Host.Step();
    }

    private static (string, string) Scene(string name, string colour, string content) => (name, $"""
        <template name='{name}'>
          <object name='Camera'><Camera/>{content}</object>
          <object name='Picture'><Canvas drawingLayer='Default'/><Shape fill='{colour}'/><Untouchable/></object>
        </template>
        """);
}

/// <summary>Complains about every finger that comes through the cover.</summary>
public sealed class Untouchable : Component, IPressed
{
    public void OnPressed(Touch touch) => Host.Log.Warning(this, $"was touched while the switch was in state {State}");
}
