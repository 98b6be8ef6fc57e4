namespace Zorpa.Tests;

/// <summary>What the game's own server announces and gives changes with the calendar, and all of it can be seen.</summary>
public sealed class ShippedEventTests : RealServerTest
{
    [Fact]
    public void Presents_for_invitations_and_offers_have_pictures_in_every_month()
    {
        var seen = new HashSet<string>();
        for (var month = 0; month < 3; month++, Pass(TimeSpan.FromDays(31)))
        {
            SignIn();
            var content = EventManager.EventInfo!;
            foreach (var present in content.InviteEvent.Event.Single().RewardInfoList)
            {
                Assert.NotEqual(QuentaResources.GetDefaultThumbnail(), QuentaResources.Thumbnail(present.ItemId, present.Count));
                seen.Add(present.ItemId);
            }
            Assert.All(content.PopupEvent.Event, offer => Assert.NotNull(Host.Assets.Load<Sprite>(offer.SmallImageUrl("EN"))));
            Assert.Equal(2, content.PopupEvent.Event.Count);
        }
        Assert.Contains("churros_time", seen);
    }
}
