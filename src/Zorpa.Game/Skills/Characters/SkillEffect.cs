namespace Zorpa;

/// <summary>A picture that shows how strong a skill is.</summary>
public sealed class SkillEffect : BaseAnimatingSprite
{
    /// <summary>A sound event; empty for silence.</summary>
    [Authored] private string _skillEffectClip = "";

    public void PlaySkillEffect(int level)
    {
        if (_skillEffectClip != "") SoundManager.PlaySfx(_skillEffectClip);
        PlayAnimation($"Action0{level}");
    }
}
