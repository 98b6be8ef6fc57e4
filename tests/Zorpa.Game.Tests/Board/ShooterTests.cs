/*
 * Plays whole shots through the touch screen and follows the ball, the count of balls and the
 * plates that show it. Begin sets up balance, game, visitor and board in that order and then
 * starts PlayTurns, which keeps the turn cycle running in the background. Tests act while the
 * cycle waits for a shot: Tap or Shoot sends the finger, and AwaitTurn steps the clock until the
 * next shot can be made. The ball in the visitor's hands changes with each shot, so what is to be
 * compared must be fetched beforehand.
 */
using System.Collections;
using System.Numerics;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>Shots as a player makes them, with a finger on a cell.</summary>
public sealed class ShooterTests : BoardTest
{
    /// <summary>
    /// No two neighbours share a colour, so nothing pops before a test acts. The bomb stands at
    /// At(3, -1).
    /// </summary>
    private const string Mixed = """
        a   b   a
          c   m
        b   a   b
        """;

    public ShooterTests()
    {
        // The cameras come before the UI manager is told to update its own, and Screen needs the
        // main camera to turn cells into touch points.
        var camera = new SceneObject("Camera");
        camera.Add<Camera>();
        camera.Add<IngameCamera>();
        UIManager.GenerateManager();
        UIManager.UpdateCamera();
        Signs['m'] = Holding(BubbleType.MiniBomb);
    }

    private static Shooter Shooter => Game.Shooter;

    private static Bubble Hands => Shooter.CurrentBubbleHolder.Find<Bubble>()!;

    [Fact]
    public void A_ball_begins_to_fly_in_the_step_after_the_tap_and_takes_the_place_of_what_it_hits()
    {
        Begin(Mixed);
        var target = Target();
        // Both are fetched before the tap, because afterwards the hands hold another ball and the
        // cell another bubble.
        var (ball, replaced) = (Hands, target.Bubble!);
        Tap(target);
        var before = ball.Transform.Position;
        Host.Step();
        Assert.NotEqual(before, ball.Transform.Position);

        Assert.True(Host.StepUntil(() => target.Bubble == ball, 15), "It takes longer than a quarter of a second.");
        // The hit bubble has been given back while the ball lives on as the content of the cell.
        Assert.Equal((true, false), (replaced.IsCollected, ball.IsCollected));
        Assert.Equal(19, Shooter.GetRemainTurn());
    }

    [Fact]
    public void A_bomb_is_set_off_by_the_ball_that_hits_it()
    {
        Begin(Mixed);
        var (bomb, neighbour) = (At(3, -1), At(2, -1));
        Tap(bomb);
        Assert.True(Host.StepUntil(() => !bomb.HasBubble() && !neighbour.HasBubble()));
    }

    [Fact]
    public void The_visitor_enjoys_what_its_ball_does()
    {
        Begin(Mixed);
        // Two combos are queued before the tap, so that the visitor has something to enjoy when
        // the ball is thrown.
        foreach (var (x, z) in new[] { (0, 0), (4, -2) })
            Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(x, z).Bubble!], PopType.Matching3));
        Tap(At(2, -1));
        Assert.True(Host.StepUntil(() => Shooter.Object.Find<CharacterBody>()!.IsCurrentAnimationName("In_Happy")));
        Assert.Equal(2, Game.Pops.ComboCount);
    }

    [Fact]
    public void A_refused_cell_leaves_the_player_another_try()
    {
        Begin(Mixed);
        var (ball, target) = (Hands, Target());
        Game.Grid.AddShootBlockPosition(target.Pos3);
        Tap(target);
        // Cells of the ball's own colour are refused just like the blocked one. None of these taps
        // may cost a ball or end the wait.
        foreach (var cell in Game.Grid.GetCellList().FindAll(cell => cell.BubbleID == ball.ID)) Tap(cell);
        Host.Step(30);
        Assert.Equal((ball, 20), (Hands, Shooter.GetRemainTurn()));
        Shoot();
    }

    [Fact]
    public void The_balls_are_swapped_by_a_tap_on_the_visitor_and_nothing_is_shot_meanwhile()
    {
        Begin(Mixed);
        var (first, second) = (Shooter.ShootBubbleId, Shooter.NextBubbleId);
        Host.Tap(Hands.Object);
        // Comes while the first swap is under way. If it were obeyed, the two colours would stand
        // in their old order below; the chosen cell is ignored in the same way.
        Shooter.ExchangeBubble();
        Shooter.SelectCellByOthers(Target().Pos3);
        Host.Step(16);
        Assert.Equal((second, first, 20), (Shooter.ShootBubbleId, Shooter.NextBubbleId, Shooter.GetRemainTurn()));
        Host.Step(2);
        Shoot();
    }

    [Fact]
    public void The_last_ball_has_none_beside_it_until_some_are_bought()
    {
        Begin(Mixed, balls: 2);
        Shoot();
        Assert.Equal((1, false, false), (Shooter.GetRemainTurn(), Shooter.IsNextBubbleExist(), Shooter.IsTurnEnded()));
        // No further turn comes after this shot, so isLast keeps Shoot from waiting for one.
        Shoot(isLast: true);
        Assert.True(Shooter.IsTurnEnded());

        Shooter.IsContinue = true;
        Shooter.AddBallCount(1);
        AwaitTurn();
        Assert.Equal((1, true), (Shooter.GetRemainTurn(), Shooter.IsNextBubbleExist()));
    }

    [Fact]
    public void A_pick_for_somebody_else_is_no_shot()
    {
        Begin(Mixed);
        var (refused, wanted) = (Target(), At(3, -1));
        Cell? picked = null;
        // Runs beside the waiting shooter and takes the taps for itself: the second function says
        // which cells are accepted, the first receives the pick.
        var pick = Util.Run(Shooter.SelectCell(cell => picked = cell, cell => cell == wanted))!;
        Tap(refused);
        Assert.Null(picked);
        Tap(wanted);
        Host.Step(10);
        Assert.Equal((wanted, false, 20), (picked, pick.IsRunning, Shooter.GetRemainTurn()));
    }

    /// <summary>The finger is still down when it happens, and lifted afterwards.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_shot_follows_a_pause_or_a_wait_that_others_end(bool isPause)
    {
        Begin(Mixed);
        Press(Target());
        // Both ways interrupt the aiming while the finger is down: a clock scale of 0 stops game
        // time, GoNext ends the wait. The release that follows must not count as a shot.
        if (isPause) Host.Clock.Scale = 0;
        else Game.Cycle.GoNext();
        Host.Touches.Release(0);
        Host.Step(3);
        Host.Clock.Scale = 1;
        AwaitTurn();
        Assert.Equal(20, Shooter.GetRemainTurn());
        Shoot();
    }

    [Fact]
    public void The_fifth_last_ball_is_a_warning()
    {
        Begin(Mixed, balls: 7);
        Shoot();
        Assert.Equal("6", Shown());
        // Not the last ball, but the warning has to be looked at before the next turn begins.
        Shoot(isLast: true);
        Assert.Equal(("! 5", true), (Shown(), UIManager.IsActivated<InGameBubbleImpendence>()));
        Host.Step(110);
        Assert.False(UIManager.IsActivated<InGameBubbleImpendence>());
    }

    [Fact]
    public void The_warning_tells_how_many_are_left_and_not_how_many_were_bought()
    {
        Begin(Mixed, balls: 3);
        Shooter.IsContinue = true;
        Shooter.AddBallCount(3);
        Shooter.OnCount();
        Shoot(isLast: true);
        // Three at the start and three bought make six, and the shot leaves five; 3 would be the
        // number bought.
        Assert.Equal("5", UIManager.GetUI<InGameBubbleImpendence>()!.Object.FindNamed("Glove")!.Find<Text>()!.Value);
    }

    /// <summary>Only some numbers are counted up before the player's eyes; nothing else holds the game.</summary>
    [Theory]
    [InlineData(true, 3, "! 3", 2.6f)]
    [InlineData(true, 7, "7", 3)]
    [InlineData(true, 4, "! 4", 0)]
    [InlineData(false, 3, "! 3", 0)]
    [InlineData(false, 7, "7", 0)]
    public void Added_balls_are_there_at_once_and_the_player_goes_on_when_they_were_counted(bool isContinue, int count, string shown, float wait)
    {
        Begin(Mixed, balls: 1);
        Shoot(isLast: true);
        // The last ball is already gone, so this must leave zero and not a debt; otherwise the
        // count below would be too small by two.
        Shooter.SubtractBallCount(2);
        Shooter.IsContinue = isContinue;
        Shooter.AddBallCount(count);
        if (isContinue) UIManager.GetUI<InGameBubbleCount>()!.PlayEffect(count);
        Assert.Equal(count, Shooter.GetRemainTurn());
        // While numbers are being counted up the plate shows none, although GetRemainTurn already
        // has the full count.
        Assert.Equal(wait > 0 ? "" : shown, Shown());

        var begin = Host.Clock.GameTime;
        Assert.True(Host.StepUntil(() => Shown() == shown));
        // The wait is measured in game time: 2.6 s for three balls, 3 s for seven, and none for
        // four or without a continue.
        Assert.Equal(wait, Host.Clock.GameTime - begin, 0.02f);
        AwaitTurn();
        Shoot(isLast: true);
    }

    [Fact]
    public void After_a_win_each_ball_that_is_left_becomes_coins()
    {
        Begin(Mixed, balls: 4);
        Shoot();
        var purse = new SceneObject("Purse").Add<Purse>();
        // Takes the place of the real clear manager before the win, so that the coins arrive where
        // the test can add them up.
        Game.StageClear = purse;
        Game.Cycle.RegistClearActor(Shooter);
        Shooter.OnGameWin();
        Play(Game.Cycle.DoClearCycle());
        Host.Step(60);
        // One of four balls was shot, so three are paid for.
        Assert.Equal(3 * MasterData.GetClearBonusCoinOfBubbleType("shooting_bubble"), purse.Coins);
        Assert.Equal((0, false), (Shooter.GetRemainTurn(), Shooter.IsNextBubbleExist()));
    }

    [Fact]
    public void Balls_without_end_are_neither_counted_nor_turned_into_coins()
    {
        Balance.BallCount = 1;
        // The game is made here so that its shooter can be exchanged; Begin finds it and doesn't
        // make another.
        MakeGame();
        Shooter.Object.DestroyNow();
        Game.LoadShooter(ShooterType.InfinityShooter);
        Begin(Mixed, balls: 1);
        Shoot();
        Shoot();
        Shooter.AddBallCount(3);
        List<PBBubbleBonus> bonuses = [];
        Shooter.AddShootingBubbleMapData(bonuses);
        // Still 1 after two shots and three added balls, because neither changes the count of this
        // shooter.
        Assert.Equal((1, true, false, false), (Shooter.GetRemainTurn(), Shooter.IsNextBubbleExist(), Shooter.IsTurnEnded(), Shooter.IsWarning()));
        Assert.Empty(bonuses);
    }

    [Fact]
    public void A_stage_against_time_ends_after_the_shot_that_was_begun()
    {
        MakeGame();
        Shooter.Object.DestroyNow();
        var thing = new SceneObject("Shooter");
        // The holder and the map are children of the object before TimeShooter is added to it.
        _ = new SceneObject("NextBubbleHolder", thing);
        Host.Assets.Load<ObjectTemplate>("ingame/map").Instantiate().SetParent(thing);
        Game.Shooter = thing.Add<TimeShooter>();
        Begin(Mixed);
        Assert.False(Shooter.IsWarning());
        // At 60 steps a second this is 176 s, which is inside the warning but before the end. Five
        // seconds more are past it.
        Host.Step(176 * 60);
        Assert.Equal((true, false), (Shooter.IsWarning(), Shooter.IsTurnEnded()));
        Host.Step(5 * 60);
        Assert.True(Shooter.IsTurnEnded());
        // The time is up, but the wait that had already begun still accepts a shot.
        Shoot();

        Game.Grid.AddShootBlockPosition(At(3, -1).Pos3);
        Tap(At(3, -1));
        AwaitTurn();
        Assert.Equal(19, Shooter.GetRemainTurn());
    }

    [Fact]
    public void A_cell_that_is_chosen_while_a_skill_begins_is_not_shot_at()
    {
        Begin(Mixed);
        Shooter.SelectCellByOthers(Target().Pos3);
        // Called in the same step as the choice, before the ball leaves. The game must still be
        // waiting with all 20 balls afterwards.
        Shooter.OnReadyForSkill();
        Host.Step(30);
        Assert.Equal((nameof(MainGameManager.WaitForFire), 20), (Game.Cycle.CurrentCycleName, Shooter.GetRemainTurn()));
    }

    [Fact]
    public void Skills_change_the_ball_and_throw_it_themselves_but_the_last_one_is_the_end()
    {
        Begin(Mixed, balls: 2);
        Shooter.ChangeShootingBubble(Id('h'));
        Assert.Equal((Id('h'), 2), (Shooter.ShootBubbleId, Shooter.GetRemainTurn()));

        var (ball, target) = (Shooter.StealShootBubble()!, Target());
        // The ball was taken from the hands by StealShootBubble, so the skill has to throw it and
        // bring it to its cell.
        Shooter.CurvedFire(ball, target);
        Assert.True(Host.StepUntil(() => target.Bubble == ball, 61));
        Assert.Equal((1, false), (Shooter.GetRemainTurn(), Game.Cycle.IsLose()));

        Shooter.SpawnNextBubble();
        Assert.NotNull(Shooter.StealShootBubble());
        // Stealing the last ball uses it up just as a shot would, so the stage is lost and there
        // is nothing more to steal.
        Assert.True(Game.Cycle.IsLose());
        Assert.Null(Shooter.StealShootBubble());
    }

    /// <summary>What stands on the plate; the last balls have a mark of their own.</summary>
    private static string Shown()
    {
        var plate = UIManager.GetUI<InGameBubbleArea>()!.Object;
        // The mark for few balls is looked for first and gets "! " in front. If neither plate is
        // there, the result is empty, as during counting.
        if (plate.FindNamed("BallCountImpendence") is { } few) return $"! {few.Find<Text>()!.Value}";
        return plate.FindNamed("BallCount")?.Find<Text>()!.Value ?? "";
    }

    private void Begin(string drawing, int balls = 20)
    {
        // Has to be set before MakeGame, which builds the shooter that is given its balls.
        Balance.BallCount = balls;
        if (!Game.HasInstance()) MakeGame();
        var visitor = CharacterManager.InstantiateCharacter("wenri_basic")!;
        visitor.InitInGame();
        Shooter.SetShooter(visitor);
        Game.Cycle.AddActor(Shooter);
        Board(drawing);
        Util.Run(PlayTurns());
        AwaitTurn();
    }

    private static IEnumerator PlayTurns()
    {
        while (Game.Cycle.IsUnderPlay()) yield return Game.Cycle.DoTurnCycle();
    }

    /// <summary>Any friend of another colour.</summary>
    private static Cell Target() =>
        Game.Grid.GetCellList().Find(cell => cell.BubbleType == BubbleType.Normal && cell.IsShootable() && cell.BubbleID != Shooter.ShootBubbleId)!;

    private void Shoot(bool isLast = false)
    {
        var ball = Hands;
        Tap(Target());
        // Find may give null here, since there is no new ball after the last one.
        Assert.NotEqual(ball, Shooter.CurrentBubbleHolder.Find<Bubble>());
        if (!isLast) AwaitTurn();
    }

    private void AwaitTurn()
    {
        // The wait that the tap answers may still be reported in this step; without it StepUntil
        // could return before the shot has begun.
        Host.Step();
        Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited), Game.Cycle.CurrentCycleName);
    }

    private void Tap(Cell cell) => Host.Tap(Screen(cell));

    private void Press(Cell cell)
    {
        // Leaves the finger down; the step lets the game notice it before the test goes on.
        Host.Touches.Press(0, Screen(cell));
        Host.Step();
    }

    private static Vector2 Screen(Cell cell) => Camera.Main!.WorldToScreen(cell.Transform.Position);

    private sealed class Purse : StageClearManager
    {
        public int Coins { get; private set; }

        public override void AddCoin(int points) => Coins += points;
    }
}
