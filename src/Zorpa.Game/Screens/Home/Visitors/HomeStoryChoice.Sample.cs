/*
 * Shows a story question for a placed visitor, for samples, and can answer it at once by clicking
 * the first content whose answer is right or wrong, wherever the shuffle has put it.
 */
namespace Zorpa;

public sealed partial class HomeStoryChoice
{
    public static class Sample
    {
        public static HomeStoryChoice Default() => SampleGame.Show<HomeStoryChoice>(choice => choice.SetData(SampleVisitor.Place("gavri_basic"), 2));

        public static HomeStoryChoice Right() => Answer(isRight: true);

        public static HomeStoryChoice Wrong() => Answer(isRight: false);

        private static HomeStoryChoice Answer(bool isRight)
        {
            var choice = Default();
            choice._contents.Find(answer => answer.IsRight == isRight)!.OnClickChoice();
            return choice;
        }
    }
}
