/*
 * Shows the visitor list for samples, with few or many visitors owned. Open begins the sample game
 * and adds three visitors before it shows the list; Full and Away then go through OnSelectItem,
 * which redraws the pages and the selected visitor, so whatever is added has to come before it.
 */
namespace Zorpa;

public sealed partial class HomeCharacterList
{
    public static class Sample
    {
        public static HomeCharacterList Default() => Open();

        /// <summary>Everybody is there, some in costume, and one has just grown.</summary>
        public static HomeCharacterList Full()
        {
            var list = Open();
            // The product comes before the remainder, so the number runs 1, 10, 19, 28, 9 and
            // stays between 1 and 28.
            foreach (var (index, visitor) in MasterData.GetAllCharacters().Index()) CharacterManager.AddCharacter(visitor.Id, 1 + 9 * index % 28);
            foreach (var id in new[] { "pesko_captain", "durva_knight", "brumi_scout", "gavri_festival", "wenri_picnic" })
                CharacterManager.AddCharacter(id, 4);
            CharacterManager.GetCharacter("pesko_captain")!.AddAmount(7);
            list.OnSelectItem("pesko_captain");
            return list;
        }

        public static HomeCharacterList Away()
        {
            var list = Open();
            list.OnSelectItem("gavri_basic");
            return list;
        }

        private static HomeCharacterList Open()
        {
            SampleGame.Begin();
            foreach (var id in new[] { "wenri_basic", "pesko_basic", "durva_basic" }) CharacterManager.AddCharacter(id, 4);
            CharacterManager.RemoveNewMarkOf("pesko_basic");
            return SampleGame.Show<HomeCharacterList>(list => list.FocusInGameCharacter());
        }
    }
}
