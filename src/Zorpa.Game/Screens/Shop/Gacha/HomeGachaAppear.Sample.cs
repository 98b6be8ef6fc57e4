/*
 * Opens the screen in ready-made states. Open starts the sample game and sets the number of copies
 * first, because the reveal reads them from CharacterManager; then SetData starts the fetch. Skip
 * comes last and jumps over the journey, which only Journey leaves to play.
 */
namespace Zorpa;

public sealed partial class HomeGachaAppear
{
    /// <summary>The reveal itself, without the way there; "Journey" has all of it.</summary>
    public static class Sample
    {
        private const string BillingId = "gacha_ruby";

        /// <summary>An old friend came again.</summary>
        public static HomeGachaAppear Default() => Reveal("gavri_basic", amount: 5);

        public static HomeGachaAppear New() => Reveal("fenlo_basic", amount: 1);

        public static HomeGachaAppear Gold() => Reveal("pesko_captain", amount: 1);

        public static HomeGachaAppear LevelUp() => Reveal("gavri_basic", amount: 8);

        /// <summary>It knew everything already, and brought a present.</summary>
        public static HomeGachaAppear Highest() => Reveal("gavri_basic", amount: 25, isMaxLevel: true);

        /// <summary>
        /// SS as the next grade makes IsRareOneMove true, which switches on the rare effects and
        /// the message.
        /// </summary>
        public static HomeGachaAppear RareNext() => Reveal("gavri_basic", amount: 6, CharacterGrade.SS);

        public static HomeGachaAppear Letter()
        {
            // The short SetData gives no next grade and no price, so only the OK button is shown.
            var result = Open("ozzi_basic", amount: 1);
            result.SetData("ozzi_basic", isMaxLevel: false);
            return Skip(result);
        }

        public static HomeGachaAppear Journey()
        {
            var result = Open("fenlo_basic", amount: 1);
            result.SetData(1, BillingId, "fenlo_basic", (int)CharacterGrade.A, isMaxLevel: false);
            return result;
        }

        private static HomeGachaAppear Reveal(string id, int amount, CharacterGrade nextGrade = CharacterGrade.A, bool isMaxLevel = false)
        {
            var result = Open(id, amount);
            result.SetData(1, BillingId, id, (int)nextGrade, isMaxLevel);
            return Skip(result);
        }

        private static HomeGachaAppear Open(string id, int amount)
        {
            SampleGame.Begin();
            // Adds only the difference: if 2 copies are there and 5 are wanted, it adds 3.
            CharacterManager.AddCharacter(id, amount - (CharacterManager.GetCharacter(id)?.Amount ?? 0));
            return SampleGame.Show<HomeGachaAppear>();
        }

        private static HomeGachaAppear Skip(HomeGachaAppear result)
        {
            // SetData has opened HomeGachaAction by way of Fetch and PlayAction; before that there
            // would be nothing to skip.
            UIManager.GetUI<HomeGachaAction>()!.Skip();
            return result;
        }
    }
}
