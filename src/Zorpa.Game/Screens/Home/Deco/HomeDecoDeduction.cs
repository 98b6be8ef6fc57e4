using System.Numerics;

namespace Zorpa;

/// <summary>What a decoration has cost floats over its place for a moment.</summary>
[Bundleable("Home_DecoDeduction")]
public sealed partial class HomeDecoDeduction : BaseUI
{
    /// <summary>From the place to the tag, in the town's measure.</summary>
    [Authored] private Vector3 _positionPadding;

    /// <summary>Seconds.</summary>
    [Authored] private float _showingTime;

    [Authored] private Image _sellTypeImage = null!;
    [Authored] private Text _sellPriceText = null!;

    private SceneObject? _target;

    public void SetSellData(SceneObject target, SellType sellType, int price)
    {
        _target = target;
        _sellTypeImage.Sprite = QuentaResources.GoodsThumbnail(sellType);
        _sellPriceText.Value = $"-{price}";
        Follow();
        CloseAfter(_showingTime);
    }

    /// <summary>The camera may be on its way.</summary>
    protected override void OnLateUpdate() => Follow();

    protected override void OnClose() => _target = null;

    private void Follow()
    {
        if (_target.Exists()) Transform.Position = _target.Transform.Position + _positionPadding;
    }
}
