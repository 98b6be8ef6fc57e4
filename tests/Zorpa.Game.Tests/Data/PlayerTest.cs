using System.Text.Json;

namespace Zorpa.Tests;

/// <summary>A player who has nothing yet, with the tables that come with the game.</summary>
public abstract class PlayerTest : TableTest
{
    protected PlayerTest()
    {
        MasterData.Initialize();
        AppDirector.Player = Player = new Player();
    }

    protected Player Player { get; }
    protected Wallet Wallet => Player.Wallet;

    protected static long Now => TimeManager.NowUnixTimeMilliSeconds;

    /// <summary>The game sleeps; then all timers get a chance.</summary>
    protected void Sleep(TimeSpan time)
    {
        Pass(time);
        Host.Step(Clock.StepsPerSecond);
    }

    /// <summary>A table of items of which only the type matters.</summary>
    protected static (string, string) Items(params (string Id, ItemType Type)[] items) => ("Item/item", JsonSerializer.Serialize(
        items.Select(item => new { item_id = item.Id, item_type = item.Type.ToString(), item_subtype = nameof(ItemSubType.GAMEITEM) })));
}
