/*
 * Places five visitors in a town with 45 won stages and checks what appears above their heads and
 * what they choose to say. Balloons are called up directly with the Show methods, or come from
 * StartMoveAction, which is repeated because one call need not bring words. Photo hints depend on
 * the player's inventory, so those tests add photos and compare the hints again. The visitors
 * share the limits on talking, which is why several are moved or made to speak before one is
 * judged.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>What visitors say, and what comes to their minds.</summary>
public sealed class VisitorWordsTests : TownTest
{
    private const int Tries = 40;

    /// <summary>
    /// The order matters, for tests pick by index: 0 wenri, 1 pesko, 2 durva, 3 gavri, 4 ozzi.
    /// </summary>
    private readonly List<HomeCharacter> _visitors;

    public VisitorWordsTests()
    {
        Open(45);
        _visitors = [.. from id in new[] { "wenri", "pesko", "durva", "gavri", "ozzi" } select Place($"{id}_basic")];
        Host.Step();
    }

    [Fact]
    public void Nobody_has_more_than_one_balloon_above_the_head()
    {
        var visitor = _visitors[0];
        // Nothing is closed between these calls, so each new kind of balloon has to replace the
        // one before it.
        Action[] shows = [() => visitor.ShowSpeech("Hey!", 1), visitor.ShowStoryReward, () => visitor.ShowHintSpeech("Psst!", 1), () => visitor.ShowEmotion("emoji_ozzi")];
        foreach (var show in shows)
        {
            show();
            Assert.Equal(1, CountBalloons());
        }
        // Locking takes away the balloon that is there and refuses new ones. Unlocking brings
        // nothing back, but the next speech is shown again.
        visitor.LockBalloon();
        visitor.ShowSpeech("Hey!", 1);
        Assert.Equal(0, CountBalloons());
        visitor.UnlockBalloon();
        Assert.Equal(0, CountBalloons());
        visitor.ShowSpeech("Hey!", 1);
        Assert.Equal(1, CountBalloons());
    }

    /// <summary>While the tail still points at who speaks.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    [InlineData(0.9f)]
    public void Words_stay_on_the_screen(float x)
    {
        var (visitor, view) = (_visitors[0], Host.MainCamera!);
        visitor.StopFsm();
        // Shifts the camera until the visitor stands at the share x of the screen's width. The
        // "with" gives the viewport point the visitor's depth, so the difference has no Z and the
        // camera keeps its own.
        view.Transform.Position += visitor.Transform.Position - view.ViewportToWorld(new Vector2(x, 0.5f)) with { Z = visitor.Transform.Position.Z };
        visitor.ShowSpeech("I once found a shell that sounded like home.", 0);
        Host.Step(40);
        var balloon = visitor.GetSpeechBalloon()!;
        var (words, tail) = (balloon.Object.FindNamed("Balloon")!, balloon.Object.FindNamed("Tail")!);
        // Two opposite corners are enough for the width. Near an edge, at 0.1 or 0.9, the words
        // have to move inwards while the tail stays at x.
        foreach (var corner in new[] { words.Area!.Rect.Min, words.Area.Rect.Max })
            Assert.InRange(view.WorldToViewport(words.Transform.ToWorld(new Vector3(corner, 0))).X, 0, 1);
        Assert.Equal(x, view.WorldToViewport(tail.Transform.Position).X, 0.01f);
    }

    /// <summary>
    /// Three talkers 20 units away leave room for one more, a fourth fills the town, and a single
    /// one is too much when it is only 3 units away.
    /// </summary>
    [Theory]
    [InlineData(3, 20, true)]
    [InlineData(4, 20, false)]
    [InlineData(1, 3, false)]
    public void Where_four_are_talking_already_or_one_near_by_a_stroller_keeps_its_thoughts(int talkers, float distance, bool speaks)
    {
        // At most the first four are taken, so the stroller at index 4 is never among the talkers.
        foreach (var talker in _visitors.Take(talkers))
        {
            talker.Transform.Position = _visitors[4].Transform.Position + distance * Vector3.UnitX;
            talker.ShowSpeech("Hey!", 10);
        }
        for (var tries = Tries; tries > 0; tries--) _visitors[4].StartMoveAction();
        Assert.Equal(speaks, _visitors[4].IsActiveSpeechBalloon);
    }

    /// <summary>It speaks of what lacks in the first set that has a gap, and of itself when there is none.</summary>
    [Fact]
    public void Strollers_give_hints_about_the_photos_that_come_next()
    {
        var inventory = AppDirector.Player!.Inventory;
        var sets = MasterData.GetPhotoSetsFromMaxStageNo(StageManager.GetNextMainStageNo()).OrderBy(set => set.StageNoMin).ToList();
        Assert.True(sets.Count > 1);
        // The sets are filled in order of their first stage. The hints name what is missing from
        // the first incomplete set: all at first, all but one after the first photo, and those of
        // the next set once the last is added.
        foreach (var set in sets)
        {
            var ids = MasterData.GetPhotosFromSetNo(set.No).Select(photo => photo.Id).ToList();
            Assert.Equal(ids, HomeCharacter.GetHintPhotosIds());
            inventory.AddPhoto(ids[0]);
            Assert.Equal(ids.Skip(1), HomeCharacter.GetHintPhotosIds());
            foreach (var id in ids.Skip(1)) inventory.AddPhoto(id);
        }
        // With every set complete there is no set number, which is given as -1, and no photo to
        // hint at.
        Assert.Equal((-1, 0), (HomeCharacter.GetLastPhotoSetNo(), HomeCharacter.GetHintPhotosIds().Count));
        for (var tries = Tries; tries > 0; tries--) _visitors[0].StartMoveAction();
        Assert.Equal((false, "wenri_basic"), (_visitors[0].GetCurrentIsPhotoHint(), _visitors[0].GetCurrentMoveAction()?.CharacterId));
    }

    [Fact]
    public void No_two_strollers_speak_of_the_same_photo()
    {
        var photos = HomeCharacter.GetHintPhotosIds();
        // Leaves just two photos missing from the current set, so there are hints for two
        // strollers and none for the third.
        foreach (var id in photos.Skip(2)) AppDirector.Player!.Inventory.AddPhoto(id);
        foreach (var visitor in _visitors.Take(3))
            for (var tries = Tries; tries > 0 && !visitor.IsActiveSpeechBalloon; tries--) visitor.StartMoveAction();
        Assert.Equal([true, true, false], _visitors.Take(3).Select(visitor => visitor.GetCurrentIsPhotoHint()));
        Assert.NotEqual(_visitors[0].GetCurrentMovePhotoHint()!.PhotoId, _visitors[1].GetCurrentMovePhotoHint()!.PhotoId);
    }

    [Fact]
    public void Who_was_introduced_goes_its_way_after_the_greeting()
    {
        var popup = UIManager.ShowUI<HomeCharacterAppear>()!;
        popup.Appear("durva_basic");
        popup.OnClickBg();
        // Two seconds after the popup is dismissed the visitor, durva, is still held by its
        // greeting; by four seconds its MainFsm has to run again.
        Host.Step(2 * Clock.StepsPerSecond);
        var life = _visitors[2].Object.Need<MainFsm>();
        Assert.False(life.IsActive);
        Host.Step(2 * Clock.StepsPerSecond);
        Assert.True(life.IsActive);
    }

    /// <summary>
    /// What can hang above a head has no single type here: speech balloons, emotion balloons and an
    /// effect known by the start of its name are counted together, over the whole scene.
    /// </summary>
    private int CountBalloons() =>
        Host.Scenes.FindAll<BaseBalloon>().Count + Host.Scenes.FindAll<HomeEmotionBalloon>().Count
        + Host.Scenes.FindAll<EffectIdentifier>().Count(effect => effect.Object.Name.StartsWith("FX_Sucessphoto", StringComparison.Ordinal));
}
