using System.Collections;

namespace Zorpa;

/// <summary>The player paints the next ball in one colour.</summary>
public sealed class BubbleChangeClickedTutorialComponent : InGameItemTutorialComponent
{
    [Authored] public MapEditor_BubbleColor BubbleColor { get; set; }

    /// <summary>What is said while the colours are open.</summary>
    [Authored] public SpeechTutorialComponent? SpeechSubStep { get; set; }

    /// <summary>Nobody can choose the colour that a ball has already.</summary>
    protected override bool CanBeUsed => BubbleColor.ToBubbleHash() is { } colour && BubbleChangeHolder.Colours.Contains(colour);

    protected override IEnumerator? Use(TutorialView view)
    {
        if (Game.IngameItem.GetItem(InGameItemType.CHANGE) is not BubbleChangeItem item || BubbleColor.ToBubbleHash() is not { } colour) return null;
        if (SpeechSubStep is not null) view.InitTutorialView(SpeechSubStep);
        view.DisableTouch();
        return item.UseItemWithTutorial(view, colour);
    }
}
