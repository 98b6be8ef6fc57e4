namespace Zorpa;

/// <summary>How many cells a skill still wants to be shown.</summary>
[Bundleable("Ingame_InputGauge")]
public partial class InGameInputGauge : BaseUI
{
    [Authored] private Image _iconImg = null!;
    [Authored] private Text _countTxt = null!;

    public void Appear(string itemId, int count)
    {
        PlayAnimation("Appear");
        ChangeCount(count);
        _iconImg.Sprite = QuentaResources.Thumbnail(itemId, 1);
    }

    public void ChangeCount(int count) => _countTxt.Value = $"X{count}";

    /// <summary>It closes when it has gone.</summary>
    public void DisAppear()
    {
        PlayAnimation("Disappear");
        CloseAfter(GetCurrentAnimationTime());
    }
}
