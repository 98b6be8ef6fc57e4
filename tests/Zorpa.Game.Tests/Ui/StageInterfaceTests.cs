/*
 * Checks what UIManager does with the interface of a stage when the skill preview opens and
 * closes, and which parts it loads for which stage.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class StageInterfaceTests : ScreenTest
{
    public StageInterfaceTests() => UIManager.OnLoadIntro();

    [Fact]
    public void The_interface_of_a_stage_is_a_piece_of_the_preview_and_comes_back()
    {
        Enter("InGameScene");
        var canvas = Canvas(UICanvasType.INGAME_UI).Transform;
        // Taken before the preview changes the canvas, to compare with after the return.
        var usual = canvas.WorldScale.X;
        UIManager.OnLoadSkillPreview();
        Host.Step();
        Assert.Equal((0.009981256f, Vector3.Zero), (canvas.LocalScale.X, canvas.LocalPosition));
        UIManager.GoBackInGameScene();
        Host.Step();
        Assert.Equal((usual, true), (canvas.WorldScale.X, UIManager.IsActivated<InGameTopBg>()));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Only_the_first_stage_has_no_pause(int stage, bool hasPause)
    {
        Enter("InGameScene");
        // The stage has to be set before the interface loads, as it decides whether a pause screen
        // is made. In stage 2 that screen exists but is not yet open.
        StageManager.SetStageInfo(stage);
        UIManager.OnLoadInGame();
        Assert.Equal(hasPause, UIManager.GetUI<InGamePause>().Exists());
        Assert.Equal((true, false), (UIManager.IsActivated<InGameTopBg>(), UIManager.IsActivated<InGamePause>()));
    }
}
