using System.Numerics;

namespace Zorpa;

// What a lesson about the list repeats on a board of its own.
public sealed partial class HomeCharacterList
{
    private const float NearDepth = -850;
    private const float UsualDepth = -200;

    public string GetSkillInfoDesc() => _skillDescription.Value;

    public string GetSkillConditionDesc() => _skillCondition.Value;

    public string GetCharacterName() => _nameTxt.Value;

    public string GetLevelText() => _level.Value;

    public string GetGaugeText() => _gaugeText.Value;

    public Sprite? GetGradeImage() => _grade.Sprite;

    public float GetGaugeValue() => _gauge.Value;

    public Vector2 GetPreviewButtonSize() => _preview.Object.Area!.Size;

    /// <summary>While it is spoken of, it stands in front.</summary>
    public void PutOnChar() => SetDepth(NearDepth);

    public void RevertChar() => SetDepth(UsualDepth);

    private void SetDepth(float depth) =>
        _characterHolder.Transform.LocalPosition = _characterHolder.Transform.LocalPosition with { Z = depth };
}
