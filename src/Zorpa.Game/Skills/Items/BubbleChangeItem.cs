using System.Collections;

namespace Zorpa;

/// <summary>A pot of paint: the player chooses another colour for the ball that is shot next.</summary>
public sealed class BubbleChangeItem : Item
{
    private BubbleID? _bubbleId;

    public override IEnumerator UseItem()
    {
        if (!IsUsable() || !IsHeld() || UIManager.ShowUI<BubbleChangeHolder>() is not { } holder) yield break;
        _bubbleId = null;
        holder.Show(OnClickHolder);
        while (holder.IsActive) yield return null;
        if (_bubbleId is null || !IsUsable()) yield break;
        SoundManager.PlaySfx("item_bubble_change_ready");
        TellChosen();
        CountUse();
        StartSkill();
    }

    /// <summary>Nothing is changed, and nothing used up.</summary>
    public void OnClickCancel() => UIManager.CloseUI<BubbleChangeHolder>();

    public override void OnUseSkill() => Material.DoUseSkill(this, _bubbleId);

    public override void OnGamePause() => OnClickCancel();

    public override void OnGameWin() => OnClickCancel();

    public override void OnGameLose() => OnClickCancel();

    public override void OnGameContinueOpen() => OnClickCancel();

    private void OnClickHolder(BubbleID colour)
    {
        SoundManager.PlaySfx("item_bubble_change");
        _bubbleId = colour;
        UIManager.CloseUI<BubbleChangeHolder>();
    }
}
