using System.Collections;

namespace Zorpa;

/// <summary>To the wardrobe of a visitor in the town.</summary>
public sealed class CharLongTouchRunComponent : CostumeCharacterSpeechComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        End();
        if (Character is { } character) UIManager.ShowUI<HomeCostumeEditList>()?.InitList(character, isLongTab: false);
        yield return null;
    }
}
