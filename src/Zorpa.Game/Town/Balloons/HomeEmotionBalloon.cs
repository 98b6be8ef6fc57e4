using System.Globalization;
using System.Numerics;

namespace Zorpa;

/// <summary>What a visitor feels or thinks of, and the big heart when somebody made it happy.</summary>
public sealed class HomeEmotionBalloon : Component
{
    private const float BIG_HEART_ANIM_TIME = 2.7f;

    [Authored] private SceneObject _mainObj = null!;
    [Authored] private Animator _bigHeartAnim = null!;
    [Authored] private Image _emotionSr = null!;
    [Authored] private Text _bigHeartTxt = null!;

    /// <summary>From where hearts fly on.</summary>
    public Vector3 BigHeartPos => _bigHeartAnim.Transform.Position;

    /// <param name="emotion">A picture of art/textballoon.</param>
    public void Show(string emotion)
    {
        _emotionSr.Sprite = QuentaResources.TextBalloonSprite(emotion);
        Show(isBigHeart: false);
    }

    /// <summary>It goes by itself, and then tells so.</summary>
    public void ShowBigHeart(int heartGain, Action? callback = null)
    {
        _bigHeartTxt.Value = heartGain.ToString(CultureInfo.InvariantCulture);
        Show(isBigHeart: true);
        Util.DelayedAction(() =>
        {
            Hide();
            callback?.Invoke();
        }, BIG_HEART_ANIM_TIME);
    }

    public void Hide() => Object.IsActive = false;

    /// <summary>Above the dark of a lesson.</summary>
    public void SetTutorialLayerSort() => SetLayer("TutorialCover");

    public void RevertTutorialLayerSort() => SetLayer("InGameUI");

    /// <summary>Upright, whichever way its visitor turns.</summary>
    protected override void OnLateUpdate() => Transform.Rotation = Quaternion.Identity;

    private void Show(bool isBigHeart)
    {
        (_mainObj.IsActive, _bigHeartAnim.Object.IsActive) = (!isBigHeart, isBigHeart);
        Object.IsActive = true;
    }

    private void SetLayer(string layer)
    {
        foreach (var group in Object.FindAll<SortingGroup>(withInactive: true)) group.DrawingLayer = layer;
    }
}
