namespace Zorpa;

/// <summary>Puts a part of a skill's show at a height that depends on screen and board.</summary>
public sealed class CharacterSkillAnchor : Component
{
    [Authored] public CharacterSkillAnchorType Anchor { get; set; }

    /// <summary>So much above it.</summary>
    [Authored] public float Y { get; set; }

    public void SetPosition()
    {
        if (FindHeight() is { } height) Transform.SetWorldPositionY(height);
        Transform.AddLocalPositionY(Y);
    }

    private float? FindHeight() => Anchor switch
    {
        CharacterSkillAnchorType.CHARACTER => Game.Character.Transform.Position.Y,
        CharacterSkillAnchorType.TOP => FindBar()?.Object.Children.FirstOrDefault()?.Transform.Position.Y,
        CharacterSkillAnchorType.CENTER_CELL => Game.Grid.Transform.Position.Y + Game.Grid.GetCenterCellPos().ToVector3().Y,
        _ => null,
    };

    private static BaseUI? FindBar() =>
        Game.Instance is SkillPreviewGame ? UIManager.GetUI<InGamePreviewTopBg>() : UIManager.GetUI<InGameTopBg>();
}
