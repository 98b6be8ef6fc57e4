/*
 * Checks speech balloons: how long they stay, how large they are and where they hang. The
 * constructor enters the home scene, begins a sample game and makes a speaker, over which Speech
 * then hangs a new balloon with an optional offset. Time passes through Host.Step, at sixty steps
 * to the second.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Balloons on the screen that hang over something in the town.</summary>
public sealed class BalloonTests : GameTest
{
    private readonly SceneObject _speaker;

    public BalloonTests()
    {
        Enter("HomeScene");
        SampleGame.Begin();
        _speaker = new SceneObject("Wenri");
    }

    /// <summary>A later call counts alone, also one without an end.</summary>
    [Theory]
    [InlineData(2, null, 1.9, true)]
    [InlineData(2, null, 2.1, false)]
    [InlineData(2, 2, 2.9, true)]
    [InlineData(2, 2, 3.1, false)]
    [InlineData(2, 0, 9, true)]
    public void Balloons_go_by_themselves_in_time(int first, int? secondAfterOne, double seconds, bool isSeen)
    {
        var balloon = Speech();
        balloon.Show("Hello", first);
        Host.Step(60);
        if (secondAfterOne is { } second) balloon.Show("Hello again", second);
        // One second has passed already and is taken off: 2.9 seconds are 174 steps, of which 114
        // are left. A second call for 2 seconds therefore ends at 3, not at 2 where the first
        // would have, and a duration of 0 has no end.
        Host.Step((int)(seconds * 60) - 60);
        Assert.Equal(isSeen, balloon.Object.IsActive);
        balloon.DeActive();
        Assert.False(balloon.Object.IsActive);
    }

    [Fact]
    public void A_balloon_is_as_large_as_its_words()
    {
        var balloon = Speech();
        // Looked for among inactive objects as well, because the balloon hasn't been shown yet.
        var (paper, text) = (balloon.Object.FindNamed("Balloon", withInactive: true)!.Area!, balloon.Object.Find<Text>(withInactive: true)!);
        balloon.Show("A", 0);
        var oneRow = (paper.Size, text.Object.Area!.Size);
        Assert.Equal(new Vector2(56, 64), oneRow.Item1 - oneRow.Item2);
        // A verbatim string, so this is a backslash and an n, which the balloon has to turn into a
        // new line itself.
        balloon.Show(@"A\nB", 0);
        Assert.Equal(new Vector2(56, 64), paper.Size - text.Object.Area!.Size);
        Assert.True(text.Object.Area!.Size.Y > oneRow.Item2.Y * 1.8f);
        balloon.Show(null, 0);
        // Without words the text has no width, and the margin of 56 is what remains.
        Assert.Equal(56, paper.Size.X);
    }

    [Fact]
    public void A_balloon_stays_over_who_speaks_while_the_camera_is_dragged_and_zooms()
    {
        var camera = Camera.Main!;
        camera.Object.Add<HomeSpeechBalloonUpdater>();
        var balloon = Speech(new Vector3(0, 1, 0));
        balloon.Show("Hello", 0);
        for (var i = 1; i < 4; i++)
        {
            camera.Transform.Position = new Vector3(i, -i, -10);
            camera.Size = 5 + i;
            _speaker.Transform.Position = new Vector3(i * 0.2f, 0, 3);
            Host.Step();
            var place = balloon.Transform.Position;
            // The balloon follows the speaker's X and keeps the offset of 1 above it, whatever the
            // camera does: for i = 2 it hangs at (0.4, 1). Its Z stays 0 although the speaker
            // stands at 3.
            Assert.Equal(new Vector2(i * 0.2f, 1), new Vector2(place.X, place.Y), Near);
            Assert.Equal(0, place.Z, 0.001f);
        }
        _speaker.DestroyNow();
        Host.Step();
        Assert.True(balloon.Object.IsActive);

        static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.001f;
    }

    private HomeSpeechBalloon Speech(Vector3 offset = default) =>
        (HomeSpeechBalloon)UIManager.InstantiateBalloon(BalloonType.Speech, _speaker, offset)!;
}
