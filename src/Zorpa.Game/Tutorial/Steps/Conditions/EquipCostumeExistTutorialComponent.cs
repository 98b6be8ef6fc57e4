namespace Zorpa;

/// <summary>Whether the one who comes along into stages has something else to wear.</summary>
public sealed class EquipCostumeExistTutorialComponent : TutorialComponent
{
    public override bool IsConditionSatisfied(Pos3? touched) =>
        MasterData.GetCharacter(CharacterManager.InGameCharacterId) is { } visitor && CharacterManager.GetCostumes(visitor.GroupId).Count > 1;
}
