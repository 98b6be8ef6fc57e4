/*
 * Handles sets of photos: a claim goes through only for a known set that wasn't claimed before and
 * of which the player has each photo, and then its reward is given and its number noted.
 */
using PB.Item;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>Gives what a whole set of photos brings, once.</summary>
    public void ClaimPhotoSet(int number)
    {
        var set = _tables.PhotoSets.FirstOrDefault(set => set.set_no == number)
            ?? throw new Refusal(ErrorCode.OutOfDate, $"There is no set {number} of photos.");
        if (Home.UserPhotoSetNo.Contains(number))
            throw new Refusal(ErrorCode.OutOfDate, $"What set {number} of photos brings was given before.");
        if (!_tables.Photos.Where(photo => photo.set_no == number).All(photo => HasPhoto(photo.photo_id!)))
            throw new Refusal(ErrorCode.OutOfDate, $"Set {number} of photos isn't complete.");
        Give(set.reward_id!, set.reward_count);
        // This entry is what makes the check above refuse a second claim.
        Home.UserPhotoSetNo.Add(number);
    }

    private bool HasPhoto(string id) => Home.UserPhotos.Any(photo => photo.PhotoId == id);

    private void AddPhoto(string id)
    {
        // Adding a photo the player already has changes nothing.
        if (!HasPhoto(id)) Home.UserPhotos.Add(new PBUserPhoto { PhotoId = id });
    }
}
