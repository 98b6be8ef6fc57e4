using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Says what the player should know now: how an item is used, or why the board changes.</summary>
[Bundleable("Ingame_ItemSpeechBalloon")]
public partial class ItemSpeechBalloon : BaseUI
{
    private static readonly Quaternion Edgewise = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);

    [Authored] private Text _msgTxt = null!;
    [Authored] private Area _balloonRect = null!;

    /// <summary>How much higher the balloon is than its words.</summary>
    [Authored] public float HeightOffset { get; set; } = 32;

    public void ShowItemDescMessage(string itemId) => Say($"#{itemId}_desc_use");

    /// <summary>The bubbles were shuffled.</summary>
    public void ShowShuffleMessage() => Say("#ui_ingame_none_bubble2");

    /// <summary>Nothing can be shot any more.</summary>
    public void ShowEndMessage() => Say("#ui_ingame_none_bubble");

    /// <summary>The goal can't be reached any more.</summary>
    public void ShowGameOverMessage() => Say("#ui_ingame_none_mission");

    /// <summary>Follows the words. Until then nothing is seen of it: it is turned to its edge.</summary>
    public void ResizeUi()
    {
        _balloonRect.Transform.LocalRotation = Edgewise;
        Run(Fit());
    }

    private void Say(string key)
    {
        _msgTxt.Value = Localizator.ToLocalString(key);
        ResizeUi();
    }

    private IEnumerator Fit()
    {
        yield return Wait.EndOfStep;
        _balloonRect.Resize(_balloonRect.Size with { Y = _msgTxt.Object.Area!.Size.Y + HeightOffset });
        _balloonRect.Transform.LocalRotation = Quaternion.Identity;
    }
}
