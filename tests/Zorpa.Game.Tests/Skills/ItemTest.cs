using System.Numerics;

namespace Zorpa.Tests;

/// <summary>A late stage in which the first shot is awaited, with items of each kind on the bar.</summary>
public abstract class ItemTest : StageScreenTest
{
    /// <summary>All kinds of items are known by then, and it has nothing new to explain.</summary>
    private const int Stage = 31;

    protected static Player Player => AppDirector.Player!;

    protected static InGameItem Bar => UIManager.GetUI<InGameItem>()!;

    /// <summary>Everything that an item may hold while it is aimed: nothing of it is held now.</summary>
    private string Held => string.Join(", ", new (string Name, bool IsHeld)[]
    {
        ("the turn", Game.Cycle.IsWaiting()),
        ("the flow", Game.Cycle.IsSkillArrangeWaiting()),
        ("the screens", UIManager.GetCanvas(Bar)!.Object.FindAbove<Group>() is not { IsInteractive: true }),
        ("the bar", Bar.Object.Parent != UIManager.GetCanvasTransform(Bar) || Host.Scenes.FindAll<InGameItemSlot>().Count < 3 && Bar.IsActive),
        ("the light", Host.Scenes.FindNamed("ItemDimmed").Exists()),
        ("the words", UIManager.IsActivated<ItemSpeechBalloon>()),
        ("the colours", UIManager.IsActivated<BubbleChangeHolder>()),
        ("bubbles", Game.Grid.AllBubbles.Exists(bubble => bubble.SortLayerName != SortingLayer.BUBBLE)),
        ("the ball", Game.Shooter.CurrentBubbleHolder.Find<Bubble>() is { } ball && ball.SortLayerName != SortingLayer.ONINGAMEUI),
    }.Where(thing => thing.IsHeld).Select(thing => thing.Name));

    protected void Begin(string board)
    {
        new SceneObject("ItemDimmed").IsActive = false;
        StageManager.SetStageInfo(Stage);
        Balance.StageNo = Stage;
        UIManager.OnLoadInGame();
        foreach (var id in new[] { ItemIDs.INGAME_HAMMER, ItemIDs.INGAME_CHANGE, ItemIDs.INGAME_HAMMER_BIG }) Player.Inventory.SetItem(id, 2);
        MakeGame();
        Game.Cycle.AddActor(Game.Shooter);
        Game.Cycle.AddActor(Game.IngameItem);
        Board(board);
        Util.Run(Game.Cycle.DoTurnCycle());
        Assert.True(Host.StepUntil(() => Game.IngameItem.IsUsable));
    }

    protected void Choose(string itemId)
    {
        Host.Tap(Slot(itemId).Object.FindNamed("Face")!);
        Wait(0.5f);
    }

    protected void Tap(Cell cell) => Host.Tap(Camera.Main!.WorldToScreen(cell.Transform.Position));

    protected void TapBeside() => Host.Tap(new Vector2(5, 5));

    protected static InGameItemSlot Slot(string itemId) => Bar.Object.FindAll<InGameItemSlot>(withInactive: true).Find(slot => slot.GetItemId() == itemId)!;

    protected void AssertNothingHeld() => Assert.Equal("", Held);

    protected void AssertHeld() => Assert.NotEqual("", Held);
}
