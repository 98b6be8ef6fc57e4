/*
 * Claims each photo set of the tables on one growing account and checks that the reward comes
 * once, and not before the set is complete. The expected result is built on a clone with Give,
 * then compared with the whole account, so any side effect of ClaimPhotoSet would show.
 */
using PB.Item;

namespace Zorpa.Backend.Tests;

public sealed class PhotoTests
{
    private static readonly Tables Tables = new(new ServerSettings().Content);

    private readonly Account _account = NewAccount.Create();

    private Player Player => new("1", _account, Tables, new MovableTime().GetUtcNow());

    [Fact]
    public async Task AWholeSetOfPhotosBringsWhatItPromisesOnce()
    {
        foreach (var set in Tables.PhotoSets)
        {
            foreach (var photo in Tables.Photos.Where(photo => photo.set_no == set.set_no))
            {
                // Tried before each photo is added: for a set of 3 the claim fails with 0, 1 and 2
                // photos.
                Assert.Throws<Refusal>(() => Player.ClaimPhotoSet(set.set_no));
                _account.Home.UserPhotos.Add(new PBUserPhoto { PhotoId = photo.photo_id });
            }
            // Cloned after the last photo and before the claim, so the two accounts differ by the
            // reward and the set number alone.
            var expected = _account.Clone();
            new Player("1", expected, Tables, new MovableTime().GetUtcNow()).Give(set.reward_id!, set.reward_count);
            expected.Home.UserPhotoSetNo.Add(set.set_no);
            Player.ClaimPhotoSet(set.set_no);
            Assert.Equal(expected, _account);
            Assert.Throws<Refusal>(() => Player.ClaimPhotoSet(set.set_no));
        }
        Assert.Throws<Refusal>(() => Player.ClaimPhotoSet(99));

        await using var server = new TestServer();
        var game = await server.LogIn();
        Assert.Equal(ErrorCode.OutOfDate, (await game.Try("api/photo/photoset/reward/v1.0.4?setNo=1")).Code);
    }

    /// <summary>They come by letter, and nobody could use them yet.</summary>
    [Fact]
    public void NoSetPromisesATicket() => Assert.DoesNotContain(Tables.PhotoSets, set => set.reward_id == "gacha_ticket");
}
