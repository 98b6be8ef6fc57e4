/*
 * Opens the photo screen with different photos. The menu is shown first, because FlyToAlbum takes
 * its target from HomeBtnMenu and does nothing without it.
 */
namespace Zorpa;

public sealed partial class SNSLoading
{
    public static class Sample
    {
        public static SNSLoading Default() => Open("photo_first_bread");

        public static SNSLoading Rare() => Open("photo_snowman");

        public static SNSLoading SuperRare() => Open("photo_last_star");

        /// <summary>With the menu that it flies to.</summary>
        private static SNSLoading Open(string photoId)
        {
            SampleGame.Show<HomeBtnMenu>();
            return SampleGame.Show<SNSLoading>(screen => screen.SetPhotoId(photoId));
        }
    }
}
