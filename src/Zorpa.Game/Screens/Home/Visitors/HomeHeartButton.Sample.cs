/*
 * Puts the heart button on screen in chosen states, for samples. Each state goes through Open,
 * which begins the sample game and sets the wallet before the button is shown, because OnShow
 * reads the wallet to draw the gauge.
 */
using System.Numerics;
using PB.Item;

namespace Zorpa;

public sealed partial class HomeHeartButton
{
    public static class Sample
    {
        public static HomeHeartButton Default() => Open(14, 3);

        public static HomeHeartButton Info()
        {
            var button = Open(14, 3);
            // Switched on directly and not through TellInfo, so no routine hides it again after
            // five seconds.
            button._infoObj.IsActive = true;
            return button;
        }

        /// <summary>The last heart is full.</summary>
        public static HomeHeartButton Last()
        {
            var button = Open(40, 5);
            EventManager.OnMaxHeart();
            button.TellInfo();
            return button;
        }

        /// <summary>Somebody was helped.</summary>
        public static HomeHeartButton Gain() => Receive(14, 18);

        /// <summary>So much that it brings two presents.</summary>
        public static HomeHeartButton Full() =>
            Receive(14, 5, new PBItemReward { ItemId = "ruby", Count = 3 }, new PBItemReward { ItemId = "coin", Count = 500 });

        private static HomeHeartButton Receive(int before, int after, params PBItemReward[] rewards)
        {
            // The wallet already holds the outcome: two presents open it at level 3 + 2 = 5, while
            // the call below also gets the hearts from before.
            var button = Open(after, 3 + rewards.Length);
            button.OnMissionReward(Camera.Main!.Transform.Position + new Vector3(1, 1, 0), before, after, 3, rewards, null);
            return button;
        }

        private static HomeHeartButton Open(int hearts, int level)
        {
            SampleGame.Begin();
            AppDirector.Player!.Wallet.SetHeart(hearts, level);
            return SampleGame.Show<HomeHeartButton>();
        }
    }
}
