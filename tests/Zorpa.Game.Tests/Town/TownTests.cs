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
}
