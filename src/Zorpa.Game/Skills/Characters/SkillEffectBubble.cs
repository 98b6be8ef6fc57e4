namespace Zorpa;

/// <summary>A bubble that a skill brings, as large as the skill is strong.</summary>
public sealed class SkillEffectBubble : BaseAnimatingSprite
{
    /// <summary>A sound event; empty for silence.</summary>
    [Authored] private string _changeEffectClip = "";

    public void PlayDefaultEffect(int level)
    {
        if (_changeEffectClip != "") SoundManager.PlaySfx(_changeEffectClip);
        PlayAnimation($"Lv{level}_Default");
    }

    public void PlayPopEffect(int level) => PlayAnimation($"Lv{level}_Pop");
}
