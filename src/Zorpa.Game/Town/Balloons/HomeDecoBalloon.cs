using System.Globalization;
using System.Numerics;

namespace Zorpa;

/// <summary>Hangs over a decoration or an empty place: what belongs there, and how many hearts the visitors give for it.</summary>
public sealed class HomeDecoBalloon : Component
{
    private const string DefaultAnimationName = "Default";
    private const float BIG_HEART_ANIM_TIME = 2.7f;

    [Authored] private Image _emotionSr = null!;
    [Authored] private SceneObject _smallHeartObj = null!;
    [Authored] private Text _heartCntTxt = null!;
    [Authored] private Text _bigHeartCntTxt = null!;
    [Authored] private Animator _mainAnim = null!;
    [Authored] private Animator _bigHeartAnim = null!;

    /// <summary>Each heart with its number.</summary>
    [Authored] private List<SortingGroup> _textSortGroups = [];

    private bool _isDecoActor;
    private string _decoId = "";
    private string _spotType = "";

    public DecoData? CurrentDecoData => MasterData.GetDeco(_decoId);
    public SpotData? CurrentSpotData => CurrentDecoData is { } deco ? MasterData.GetSpot(deco.Spot_Id) : null;

    /// <summary>From where hearts fly on.</summary>
    public Vector3 BigHeartPos => _bigHeartAnim.Transform.Position;

    public void ShowForDecoActor(string decoId)
    {
        (_isDecoActor, _decoId) = (true, decoId);
        Show();
    }

    public void ShowForSpotActor(string spotType)
    {
        (_isDecoActor, _spotType) = (false, spotType);
        Show();
    }

    public void Hide() => Object.IsActive = false;

    /// <summary>A moment later no decoration has a balloon any more.</summary>
    public Vector3 ShowBigHeart()
    {
        _mainAnim.Object.IsActive = false;
        Object.IsActive = _bigHeartAnim.Object.IsActive = true;
        Util.DelayedAction(HomeTownManager.HideDecoBalloons, BIG_HEART_ANIM_TIME);
        return BigHeartPos;
    }

    /// <summary>Above the dark of a lesson.</summary>
    public void PutUpHeartText() => SetHeartLayer("TutorialOnUI");

    public void RestoreHeartText() => SetHeartLayer("InGameUI");

    /// <summary>Active first: an animator of a hidden object plays nothing.</summary>
    private void Show()
    {
        Object.IsActive = true;
        Invalidate();
    }

    private void Invalidate()
    {
        _bigHeartAnim.Object.IsActive = false;
        _mainAnim.Object.IsActive = true;
        _mainAnim.IsEnabled = true;
        _mainAnim.Play(DefaultAnimationName);
        foreach (var image in Object.FindAll<Image>(withInactive: true)) image.Tint = Colour.White;

        if (_isDecoActor) ShowDeco();
        else ShowSpot();
    }

    private void ShowDeco()
    {
        if (CurrentDecoData is not { } deco || CurrentSpotData is not { } spot) return;
        if (MasterData.GetSpotType(spot.SpotType) is not { } type) return;
        _emotionSr.Sprite = QuentaResources.TextBalloonSprite(type.ResourceId);
        _heartCntTxt.Value = _bigHeartCntTxt.Value = deco.Heart.ToString(CultureInfo.InvariantCulture);
        _smallHeartObj.IsActive = true;
    }

    /// <summary>There is nothing yet to be fond of.</summary>
    private void ShowSpot()
    {
        if (MasterData.GetSpotType(_spotType) is not { } type) return;
        _emotionSr.Sprite = QuentaResources.TextBalloonSprite(type.ResourceId);
        _mainAnim.IsEnabled = false;
        _smallHeartObj.IsActive = false;
    }

    private void SetHeartLayer(string layer)
    {
        foreach (var group in _textSortGroups) group.DrawingLayer = layer;
    }
}
