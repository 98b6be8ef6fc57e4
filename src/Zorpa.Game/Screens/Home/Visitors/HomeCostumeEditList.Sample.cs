/*
 * Opens the costume list for a visitor placed in the town.
 */
namespace Zorpa;

public sealed partial class HomeCostumeEditList
{
    public static class Sample
    {
        public static HomeCostumeEditList Default()
        {
            // Both characters are added before Show, because InitList fills the slots from
            // CharacterManager.
            SampleGame.Begin();
            CharacterManager.AddCharacter("pesko_basic", 4);
            CharacterManager.AddCharacter("pesko_captain", 3);
            return SampleGame.Show<HomeCostumeEditList>(list => list.InitList(SampleVisitor.Place("pesko_captain"), isLongTab: false));
        }
    }
}
