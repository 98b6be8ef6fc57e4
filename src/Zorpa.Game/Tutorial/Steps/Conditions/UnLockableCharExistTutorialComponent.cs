namespace Zorpa;

/// <summary>Whether a visitor in the list is still locked.</summary>
public sealed class UnLockableCharExistTutorialComponent : TutorialComponent
{
    public override bool IsConditionSatisfied(Pos3? touched) =>
        MasterData.GetAllCharacters().Any(visitor => CharacterManager.GetCharacter(visitor.Id) is not { IsHave: true });
}
