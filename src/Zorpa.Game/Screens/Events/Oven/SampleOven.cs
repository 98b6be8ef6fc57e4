using PB.Content;
using PB.Event;

namespace Zorpa;

/// <summary>Gavri's oven for the samples of its screens.</summary>
public static class SampleOven
{
    private const int EventNo = 8;

    /// <summary>It stays hot for some days, and the player has won that often in a row.</summary>
    public static void Heat(int wins)
    {
        SampleGame.Begin();
        EventManager.EventInfo = new PBContentResponse { VictoryEvent = new PBVictoryEvent { Event = { Bake() } } };
        EventManager.UpdateGavriOvenEventUserData(new PBUserVictoryEvent { EventNo = EventNo, SuccessiveWinCount = wins });
    }

    private static PBVictoryEventMaster Bake() => new()
    {
        EventMaster = SampleFeats.Header(EventNo, "bakery"),
        RewardInfoList =
        {
            new PBVictoryEventReward { SuccessiveWinCount = 1, ItemId = "item_out_minibomb", Count = 1 },
            new PBVictoryEventReward { SuccessiveWinCount = 2, ItemId = "item_out_linebomb", Count = 1 },
            new PBVictoryEventReward { SuccessiveWinCount = 3, ItemId = "item_out_rainbowbomb", Count = 1 },
        },
    };
}
