/*
 * Checks how the number of won stages shapes the town: which zones are unlocked, when a newly
 * opened one has its feast, and which places are dark. Each test opens the town through the
 * helpers of TownTest and then asks the actors found by id. Stage 15 is the border at which
 * "square" opens, so 14 and 15 are used for the two sides of it.
 */
using PB.Enum;

namespace Zorpa.Tests;

public sealed class TownTests : TownTest
{
    /// <summary>A zone wakes up with the last stage of the one before.</summary>
    [Theory]
    [InlineData(14, "meadow")]
    [InlineData(15, "meadow square")]
    [InlineData(45, "meadow square harbour")]
    public void ZonesAreOpenAsFarAsThePlayerHasCome(int wonStages, string open)
    {
        Open(wonStages);
        Assert.Equal(open, string.Join(' ', Host.Scenes.FindAll<ZoneActor>().Where(zone => !zone.IsLock).Select(zone => zone.Id)));
    }

    /// <summary>
    /// The town is first opened at 14, so coming home with 15 crosses the border of "square". The
    /// same numbers from an Extra stage, or a return with 16, bring no feast.
    /// </summary>
    [Theory]
    [InlineData(15, 15, PBStageType.Main, true)]
    [InlineData(15, 15, PBStageType.Extra, false)]
    [InlineData(16, 16, PBStageType.Main, false)]
    public void AZoneOpensWithAFeastRightAfterItsStage(int wonStages, int justWon, PBStageType type, bool hasFeast)
    {
        Open(14);
        ComeHome(wonStages, justWon, type);
        Assert.Equal(hasFeast, HomeTownManager.GetActor<ZoneActor>("square")!.CheckCinematic());
    }

    /// <summary>What sleeps stays dark when the light comes back.</summary>
    [Fact]
    public void OnlyWhatIsAwakeReturnsToTheLight()
    {
        Open(14);
        var town = HomeTownManager.GetActor<TownActor>("hillside")!;
        town.HighlightOff();
        Host.Step(15);
        // Tints after 15 steps: 0.5 for the highlighted building's surroundings and 0.34 for the
        // spot. At the end meadow_rest is back at 1, while square_rest keeps 0.34, as "square" is
        // still locked with 14 stages.
        Assert.Equal((0.5f, 0.34f), (town.BaseRendererParent.Need<Group>().Tint.R, Light("meadow_rest")));
        town.HighlightEnd();
        Host.Step(15);
        Assert.Equal((1, 1, 0.34f), (town.BaseRendererParent.Need<Group>().Tint.R, Light("meadow_rest"), Light("square_rest")));

        static float Light(string spot) => Spot(spot).Object.Need<Group>().Tint.R;
    }
}
