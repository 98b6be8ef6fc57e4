using System.Numerics;

namespace Zorpa;

// What a lesson about the list repeats on a board of its own.
public sealed partial class HomeCharacterList
{
    [Authored] private SortingGroup _stand = null!;

    public string GetSkillInfoDesc() => _skillDescription.Value;

    public string GetSkillConditionDesc() => _skillCondition.Value;

    public string GetCharacterName() => _nameTxt.Value;

    public string GetLevelText() => _level.Value;

    public string GetGaugeText() => _gaugeText.Value;

    public Sprite? GetGradeImage() => _grade.Sprite;

    public float GetGaugeValue() => _gauge.Value;

    public Vector2 GetPreviewButtonSize() => _preview.Object.Area!.Size;

    /// <summary>While it is spoken of, the visitor stands in front of everything.</summary>
    public void PutOnChar() => _stand.DrawingLayer = DrawingLayers.Raise(SortingLayer.UI, SortingLayer.TUTORIAL);

    public void RevertChar() => _stand.DrawingLayer = "";
}
