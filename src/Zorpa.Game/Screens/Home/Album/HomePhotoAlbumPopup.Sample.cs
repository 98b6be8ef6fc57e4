/*
 * Shows the album as a list, or with one photo large. The player's progress and photos are set
 * before the popup is shown, because it builds its sections from them at that moment.
 */
namespace Zorpa;

public sealed partial class HomePhotoAlbumPopup
{
    public static class Sample
    {
        /// <summary>The first set is done with, the second waits for its present, and the others have begun.</summary>
        public static HomePhotoAlbumPopup Default()
        {
            SampleGame.Begin();
            var player = AppDirector.Player!;
            player.NextMainStageNo = 60;
            // A set whose present has been taken starts folded.
            player.RewardPhotoSetList.Add(1);
            // Sets 1 and 2 get all their photos, later ones only those with an odd Order: 1, 3, 5
            // and so on.
            foreach (var set in MasterData.GetPhotoSetsFromMaxStageNo(player.NextMainStageNo))
                foreach (var photo in MasterData.GetPhotosFromSetNo(set.No).Where(photo => set.No <= 2 || photo.Order % 2 == 1))
                    player.Inventory.AddPhoto(photo.Id);
            return SampleGame.Show<HomePhotoAlbumPopup>();
        }

        public static HomePhotoAlbumPopup Photo()
        {
            var album = Default();
            // Indices count from zero: the third photo of the second section, which must exist.
            album.OnPhotoClick(album._sections[1].Photos[2]);
            return album;
        }
    }
}
