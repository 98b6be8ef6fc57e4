namespace Zorpa;

/// <summary>Casts its skill as soon as it may, when the run wants skills at all.</summary>
public class AutoCharacter : InGameCharacter
{
    private static bool UsesSkill => Game.Instance is AutoGame { UseSkill: true };

    public override void OnWaitForFire()
    {
        base.OnWaitForFire();
        if (IsUsable()) UseCharacterSkill();
    }

    public override void UseCharacterSkill()
    {
        if (UsesSkill) base.UseCharacterSkill();
    }

    public override void StartSkill()
    {
        if (UsesSkill) base.StartSkill();
    }
}
