/*
 * Casts skills that stop for the player's choice. Choose offers and casts one and steps until the
 * shooter is changing or the cycle waits; then Tap touches cells through the camera and EndSkill
 * lets the skill finish. CheckAllIsLetGo comes last in each test and looks for leftovers in the
 * cycle, the shooter, the bubbles, the effects and the gauge.
 */
namespace Zorpa.Tests;

/// <summary>Skills for which the player chooses cells. However that ends, the game goes on, and nothing stays marked.</summary>
public sealed class ChosenCellTests : StageSkillTest
{
    /// <summary>
    /// Searched anew at each use, and a cell leaves the list once it holds a bomb. Cells that are
    /// needed later must therefore be kept in variables before the first tap.
    /// </summary>
    private static List<Cell> Friends => BaseSkillComponent.GetCellListFromTypeList([BubbleType.Normal]);

    [Fact]
    public void Bombs_grow_where_the_player_wants_them()
    {
        Enter("fenlo_basic");
        Choose(new SelectPositionBomb { MakeBomb = BubbleType.BigBomb, HoldTime = 0.2f, DimdDelay = 0.5f, SkillKeys = SkillKeyList.Parse("BombCount 2") });
        var (first, second) = (Friends[3], Friends[8]);
        Tap(first);
        // The second tap on the same cell neither counts nor takes the choice back: of two bombs,
        // one is still to be placed.
        Tap(first);
        Assert.Equal("X1", UIManager.GetUI<InGameInputGauge>()!.Object.FindNamed("Count")!.Need<Text>().Value);
        Tap(second);
        EndSkill();
        Assert.Equal([first, second], BaseSkillComponent.GetCellListFromTypeList([BubbleType.BigBomb]));
        CheckAllIsLetGo();
    }

    [Fact]
    public void Two_bubbles_change_places()
    {
        Enter();
        Choose(new PositionChange());
        var (first, second) = (Friends[3], Friends[8]);
        // The bubbles are remembered, not the cells, since the cells stay where they are and only
        // their contents are exchanged.
        var before = (first.Bubble, second.Bubble);
        Tap(first);
        Tap(first);
        Tap(second);
        EndSkill();
        Assert.Equal(before, (second.Bubble, first.Bubble));
        CheckAllIsLetGo();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_anything_more_to_choose_the_skill_ends(bool isPlanting)
    {
        Enter(isPlanting ? "fenlo_basic" : "durva_basic");
        // Leaves one choice where the skill wants two. For planting, all friends but one become
        // mini bombs; for the exchange, a single mini bomb is the only special bomb added.
        foreach (var cell in isPlanting ? Friends[1..] : Friends[..1]) cell.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.MiniBomb));
        Choose(isPlanting
            ? new SelectPositionBomb { SkillKeys = SkillKeyList.Parse("BombCount 2") }
            : new PositionChange { PositionMain = BaseSkillComponent.TargetTypes.SpecialBomb, PositionTarget = BaseSkillComponent.TargetTypes.SpecialBomb });
        // Single fails unless exactly one cell can be chosen, so it checks the preparation too.
        Tap((isPlanting ? Friends : BaseSkillComponent.GetCellListFromTypeList([BubbleType.MiniBomb])).Single());
        EndSkill();
        CheckAllIsLetGo();
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_choice_ends_with_the_stage(bool isPlanting, bool isLeft)
    {
        Enter(isPlanting ? "fenlo_basic" : "durva_basic");
        Choose(isPlanting ? new SelectPositionBomb { SkillKeys = SkillKeyList.Parse("BombCount 2") } : new PositionChange());
        Tap(Friends[3]);
        // Closing the scene must clean up at once, so no steps are granted here; a win may take
        // the time that EndSkill gives.
        if (isLeft) Game.OnCloseGameScene();
        else
        {
            Game.Cycle.GoWin();
            EndSkill();
        }
        CheckAllIsLetGo();
    }

    /// <summary>The skill is cast, and awaits the player.</summary>
    private void Choose(BaseSkillActionComponent skill)
    {
        Offer(skill);
        Visitor.UseCharacterSkill();
        // The two kinds of skill wait in different ways, so either state will do. If neither
        // comes, the log is shown as the reason.
        Assert.True(Host.StepUntil(() => Game.Shooter.IsChanging || Game.Cycle.IsWaiting()), string.Join('\n', Logged));
    }

    private void Tap(Cell cell)
    {
        Host.Tap(Camera.Main!.WorldToScreen(cell.Transform.Position));
        Host.Step(3);
    }

    private void CheckAllIsLetGo()
    {
        Assert.Equal((false, false), (Game.Cycle.IsWaiting(), Game.Shooter.IsChanging));
        // A bubble left on another sorting layer would still be drawn as if it were chosen.
        Assert.All(Game.Grid.AllBubbles, bubble => Assert.Equal(SortingLayer.BUBBLE, bubble.SortLayerName));
        // Effects that are done may remain as inactive children, so only active ones count as
        // marks.
        Assert.DoesNotContain(EffectFactory.Instance.Object.Children, effect => effect.IsActive && effect.Name.StartsWith("CellSelect_Input", StringComparison.Ordinal));
        // The gauge is given half a second to close, unlike the rest, which must be in order
        // already.
        Host.Step(30);
        Assert.False(UIManager.IsActivated<InGameInputGauge>());
        Assert.Empty(Logged);
    }
}
