using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>A pot of paint: the player chooses another colour for the ball that is shot next.</summary>
public sealed class BubbleChangeItem : Item
{
    /// <summary>From the middle of a colour to the tip of an arrow.</summary>
    private static readonly Vector3 ArrowOffset = new(0, 0.35f, 0);

    private BubbleID? _bubbleId;

    public override IEnumerator UseItem()
    {
        if (!IsUsable() || !IsHeld() || Offer(taught: null) is not { } holder) yield break;
        while (holder.IsActive) yield return null;
        if (_bubbleId is null || !IsUsable()) yield break;
        CountUse();
        Paint();
    }

    /// <summary>The player takes the colour that a lesson points at, and no other. It costs nothing.</summary>
    public IEnumerator UseItemWithTutorial(TutorialView view, BubbleID colour)
    {
        if (Offer(colour) is not { } holder) yield break;
        yield return null;
        // The colours leap to their places, and the arrow goes along.
        while (holder.IsActive && _bubbleId is null)
        {
            view.ShowUIArrow(GetBubbleHolderFromId(colour));
            yield return null;
        }
        while (holder.IsActive) yield return null;
        if (_bubbleId is not null && Material.IsActiveUsable(this)) Paint();
    }

    /// <summary>Where an arrow shows that the colour can be chosen.</summary>
    public Vector3 GetBubbleHolderFromId(BubbleID colour) =>
        UIManager.GetUI<BubbleChangeHolder>()!.GetHolderById(colour).Transform.Position + ArrowOffset;

    /// <summary>Nothing is changed, and nothing used up.</summary>
    public void OnClickCancel() => UIManager.GetUI<BubbleChangeHolder>()?.Cancel();

    public override void OnUseSkill() => Material.DoUseSkill(this, _bubbleId);

    public override void OnGamePause() => OnClickCancel();

    public override void OnGameWin() => OnClickCancel();

    public override void OnGameLose() => OnClickCancel();

    public override void OnGameContinueOpen() => OnClickCancel();

    private BubbleChangeHolder? Offer(BubbleID? taught)
    {
        _bubbleId = null;
        var holder = UIManager.ShowUI<BubbleChangeHolder>();
        holder?.Show(OnClickHolder, taught);
        return holder;
    }

    private void OnClickHolder(BubbleID colour)
    {
        SoundManager.PlaySfx("item_bubble_change");
        _bubbleId = colour;
        UIManager.CloseUI<BubbleChangeHolder>();
    }

    private void Paint()
    {
        SoundManager.PlaySfx("item_bubble_change_ready");
        TellChosen();
        StartSkill();
    }
}
