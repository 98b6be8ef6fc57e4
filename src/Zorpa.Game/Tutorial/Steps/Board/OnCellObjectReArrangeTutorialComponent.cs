namespace Zorpa;

/// <summary>Puts something where the lesson needs it.</summary>
public abstract class OnCellObjectReArrangeTutorialComponent : TutorialComponent
{
    [Authored] public List<Pos3> ArrangePosList { get; set; } = [];
}
