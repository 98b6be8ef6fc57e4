namespace Zorpa;

// What screens tell of its skill, with the values of its level.
public partial class InGameCharacter
{
    public string GetSkillDescription()
    {
        OnInitInHome();
        return FillIn($"#skill_desc_{GetId()}");
    }

    /// <summary>What it takes to cast it.</summary>
    public string GetSkillCondition()
    {
        OnInitInHome();
        return FillIn(GetValue("TurnCount") == "0" ? "#skill_desc2_max" : "#skill_desc2_type_turncount");
    }

    /// <summary>Texts name values between percent signs: "%MaxRemove%".</summary>
    private string FillIn(string key)
    {
        var parts = Localizator.ToLocalString(key).Split('%');
        for (var i = 1; i < parts.Length; i += 2) parts[i] = i < parts.Length - 1 ? GetValue(parts[i]) : $"%{parts[i]}";
        return string.Concat(parts);
    }

    private string GetValue(string name) => CurrentMaterial?.GetDescriptionKey(this, name) ?? "";
}
