/*
 * Checks three small helpers of the town: the sound of the press gauge, the greeting of the sun
 * and the layout of a sprite sheet. They have only the opened town in common. The two properties
 * at the end read the sound player and the lens flare, so the tests judge what is heard and seen.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class TownHelperTests : TownTest
{
    /// <summary>A full gauge sounds to its end, and one that was let go falls silent.</summary>
    [Theory]
    [InlineData(0.6f, false)]
    [InlineData(1, true)]
    public void TheGaugeOfAHeldThingSoundsAsLongAsItFills(float value, bool isHeard)
    {
        Open();
        Host.Run(SoundManager.Init(() => Util.Run(SoundManager.MakeSoundMap(isDownloadPass: false))));
        Host.Step(30);
        // Silence has to be certain first, because IsHeard can't tell the gauge from any other
        // sound.
        Assert.False(IsHeard);
        var gauge = UIManager.ShowUI<HomeObjectPressGauge>()!;
        Assert.True(Host.StepUntil(() => IsHeard, 60), "It never sounds.");
        gauge.Value = value;
        Assert.Equal(value, gauge.Object.Find<Slider>()!.Value);
        UIManager.Close(gauge);
        Host.Step();
        // Let go at 0.6 the sound stops within one step; at 1 it outlives the closed gauge.
        Assert.Equal(isHeard, IsHeard);
    }

    [Fact]
    public void TheSunGreetsOnlyOnce()
    {
        Open();
        Host.Step();
        Assert.True(IsSunGreeting);
        Open();
        Host.Step();
        Assert.False(IsSunGreeting);
    }

    [Fact]
    public void ASheetFillsItsRowsFromTheMiddleCell()
    {
        Open();
        var sheet = new SceneObject("Sheet").Add<HomeSpriteSheet>();
        (sheet.CenterRow, sheet.CenterColumn, sheet.Column) = (1, 1, 3);
        var sprite = Host.Scenes.Find<Image>()!.Sprite!;
        for (var i = 0; i < 7; i++) new SceneObject("Cell", sheet.Object).Add<Image>().Sprite = sprite;
        sheet.AdjustSheet();
        // Multiplying by 100 and dividing by the sprite's size turns positions into whole cells.
        // Seven cells in three columns with the centre at (1, 1) put index 4 at zero, index 0 at
        // (-1, 1) and index 6 at (-1, -1).
        var cells = sheet.Object.Children.Select(cell => cell.Transform.LocalPosition.AsVector2() * 100 / sprite.Size);
        Assert.Equal([new(-1, 1), new(0, 1), new(1, 1), new(-1, 0), Vector2.Zero, new(1, 0), new(-1, -1)], cells);
    }

    /// <summary>
    /// Looks for any playing sound among the ids 1 to 100.
    /// </summary>
    private bool IsHeard => Enumerable.Range(1, 100).Any(id => Host.Sounds.IsPlaying((uint)id));
    private bool IsSunGreeting => Host.Scenes.Find<HomeLensFlare>()!.Object.FindNamed("Light", withInactive: true)!.IsActive;
}
