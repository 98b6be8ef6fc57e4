/*
 * Runs a skill preview from a board and a list of steps that are written here and served as
 * downloads. The downloads have to be in place before the preview is opened, as it loads both by
 * name. Await then carries the test from phase to phase, and in each the boss, the path-walker and
 * the cells are compared with what the steps of that phase should have done. The second
 * WaitForFire shows that a round ends where it began.
 */
using System.Numerics;
using System.Text.Json;
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Tests;

/// <summary>What steps can do that no visitor's preview needs so far: a boss and a path-walker on the small board.</summary>
public sealed class SkillPreviewStepTests : StageSkillTest
{
    /// <summary>
    /// Two signs are defined for this board alone: s begins the Cyan path, which the boss follows,
    /// and p is the path-walker on the Red one.
    /// </summary>
    private const string Drawing = """
        {
          "balance": {}, "goals": {},
          "signs": { "s": { "CellType": 6 }, "p": { "Bubbles": [{ "BubbleType": "PackMan" }] } },
          "paths": { "Cyan": "s Down Down Down Down Down Down", "Red": "p Down Down Down" },
          "board": [
            "s   a   p", "  b   c  ", "a   b   c", "  c   d  ", "b   c   d", "  d   e  ", "c   d   e",
            "  e   a  ", "d   e   a", "  a   b  ", "e   a   b", "  b   c  ", "a   b   c"
          ]
        }
        """;

    /// <summary>
    /// Each list belongs to one phase of the turn and runs in order. The waits hold a phase open,
    /// so that its effects can be looked at before the next one changes them.
    /// </summary>
    private const string Steps = """
        <SkillPreviewMaterial>
          <list of="readyToGameStart"><ShowBossGauge/><SpawnBoss/><DrawPackManPath/></list>
          <list of="ready"><RestoreGrid id="board"/></list>
          <list of="waitForFire">
            <HideCell targetPosList="2,-3"/>
            <MovePackMan destPos="2,-2"/>
            <RemoveBubbleAtPos removeList="0,0 0,1"/>
            <ShootToPos shootPos="9,9"/>
            <WaitTime time="1"/>
          </list>
          <list of="endTurn">
            <SnakeDamagePreviewComponent/>
            <ReturnPackManPreviewComponent vomitPosList="2,-3 2,-4"/>
            <WaitTime time="1"/>
            <SnakeRecoverPreviewComponent/>
          </list>
        </SkillPreviewMaterial>
        """;

    /// <summary>
    /// The path has no type of its own to search for, so its pieces are counted by the beginning of
    /// their names.
    /// </summary>
    private static int PathLength => Game.Grid.Object.FindAll<BaseAnimatingSprite>().Count(piece => piece.Object.Name.StartsWith("Ingame_CellEaterPath"));

    private static InGamePreviewTopBg Bar => UIManager.GetUI<InGamePreviewTopBg>()!;

    [Fact]
    public void A_boss_and_a_path_walker_do_as_they_are_told()
    {
        Enter("istel_basic");
        // The drawing is turned into the raw form of a stage map and wrapped in JSON, as the
        // preview expects it from a download.
        var map = JsonSerializer.Serialize(new { MapRawData = StageMap.Write(Stage.Read(PBStageType.Main, 3, Drawing)) });
        var downloads = new Downloads();
        downloads.Add("character/skillpreviewmap", [], ("skill_preview_map_01", map));
        downloads.Add("character/skillpreviewmaterial", [], ("skill_preview_material_01", Steps));
        downloads.End();

        Assert.True(SkillPreviewGame.Open("istel_basic"));
        Await("WaitForFire");
        // Half a second for the steps to act, while the WaitTime of one second helps to keep the
        // phase open.
        Host.Step(30);
        var boss = Game.Grid.Object.Find<Snake>()!;
        var eater = Game.Grid.GetBubbleByType(BubbleType.PackMan).Single()!;
        // The boss covers three cells, and two pieces of the path are left ahead of the walker.
        Assert.Equal((3, 2, true), (boss.ParentCells.Count, PathLength, UIManager.IsActivated<InGamePreviewTopBg>()));
        // Only the walker's picture has moved to 2,-2. On the grid it still belongs to 2,-4, and
        // that is what lets it return.
        Assert.Equal(new Pos3(2, -4), eater.Pos3);
        Assert.InRange(Vector3.Distance(Game.Grid.GetCell(new Pos3(2, -2))!.Transform.Position, eater.Transform.Position), 0, 0.01f);
        Assert.False(Game.Grid.GetCell(new Pos3(2, -3))!.Object.IsActive);
        Assert.Null(Game.Grid.GetCell(new Pos3(0, 1))!.Bubble);

        Await("EndTurn");
        // Looks between the damage and the recovery: the boss is down to one cell and the bar to
        // 80%, while the walker's path is back to four pieces.
        Host.Step(90);
        Assert.Equal((1, 4, "80%"), (boss.ParentCells.Count, PathLength, Bar.HpMissionChcker.Object.Find<Text>()!.Value));
        Assert.True(Game.Grid.GetCell(new Pos3(2, -3))!.Object.IsActive);

        Await("WaitForFire");
        // The recovery at the end of the turn has given the boss its three cells back, and the
        // removed bubble stands at 0,1 again.
        Assert.Equal(3, boss.ParentCells.Count);
        Assert.NotNull(Game.Grid.GetCell(new Pos3(0, 1))!.Bubble);
        Assert.Empty(Logged);
    }

    /// <summary>
    /// The stage below has phases of the same names, so the preview must be the current game before
    /// its phase counts. It gives up after 600 steps and shows what was logged.
    /// </summary>
    private void Await(string phase) =>
        Assert.True(Host.StepUntil(() => Game.Instance is SkillPreviewGame && Game.Cycle?.CurrentCycleName == phase, 600), string.Join('\n', Logged));
}
