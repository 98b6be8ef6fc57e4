using PB.Enum;

namespace Zorpa;

public partial class HomeEntryPopup
{
    public static class Sample
    {
        public static HomeEntryPopup Default() => Open();

        public static HomeEntryPopup OneGoal() => Open(goals: ("Leaf", 12));

        public static HomeEntryPopup TwoGoals() => Open(goals: [("Gavri", 130), ("Leaf", 12)]);

        public static HomeEntryPopup Hard() => Open(difficulty: GameDifficulty.HARD);

        public static HomeEntryPopup VeryHard() => Open(difficulty: GameDifficulty.VERYHARD);

        public static HomeEntryPopup Boss() => Open(GameMode.BOSS);

        public static HomeEntryPopup Walker() => Open(GameMode.PACKMAN, goals: [("Durva", 26), ("Leaf", 9)]);

        /// <summary>One of the first stages, where nothing else can be pressed.</summary>
        public static HomeEntryPopup Early() => Open(no: 3);

        /// <summary>A later step of a ladder.</summary>
        public static HomeEntryPopup Free() => Open(type: PBStageType.Gostop);

        /// <summary>With what a tutorial gives.</summary>
        public static HomeEntryPopup Lesson()
        {
            var popup = Open();
            popup.SetTutorial();
            popup.SetTutorialItemCheck("item_out_6bomb");
            return popup;
        }

        /// <summary>After a loss.</summary>
        public static HomeEntryPopup Again()
        {
            var popup = Open();
            popup.SetRestart(isFail: true);
            return popup;
        }

        /// <summary>One from the bag, and one that has to be paid for.</summary>
        public static HomeEntryPopup Chosen()
        {
            var popup = Open();
            var slots = popup.Object.FindAll<OutGameItemSlot>();
            slots[0].OnClickItemButton();
            slots[2].OnClickItemButton();
            return popup;
        }

        private static HomeEntryPopup Open(
            GameMode mode = GameMode.MAIN, GameDifficulty difficulty = GameDifficulty.NORMAL, int no = 12,
            PBStageType type = PBStageType.Main, params (string Type, int Count)[] goals)
        {
            SampleStage.Choose(no, type, mode, difficulty: difficulty, goals: goals);
            SampleStage.OfferItems();
            // The map would lie over it.
            IsMapKnown = true;
            return SampleGame.Show<HomeEntryPopup>();
        }
    }
}
