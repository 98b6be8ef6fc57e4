using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>What the game's own server announces and gives changes with the calendar, and all of it can be seen.</summary>
public sealed class ShippedEventTests : RealServerTest
{
    private readonly Calendar _calendar;

    public ShippedEventTests() : this(new Calendar()) { }

    private ShippedEventTests(Calendar calendar) : base(new ServerSettings { Time = calendar }) => _calendar = calendar;

    [Fact]
    public void Presents_for_invitations_and_offers_have_pictures_in_every_month()
    {
        var seen = new HashSet<string>();
        for (var month = 0; month < 3; month++, _calendar.Now = _calendar.Now.AddMonths(1))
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

    private sealed class Calendar : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2030, 5, 15, 12, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
