namespace Zorpa;

/// <summary>The camera over the board. The world's height 0 is the lower edge of the screen.</summary>
public class IngameCamera : Component
{
    /// <summary>The one beside it, unless content names another.</summary>
    [Authored] private Camera? _mainCamera;

    /// <summary>Half of the height that is seen, on a screen like the design and on the tallest one it knows.</summary>
    [Authored] private float _defaultSize = 5.68f;

    [Authored] private float _maxSize = 7.2f;

    /// <summary>The stage that comes, or is played, only shows what a visitor can do.</summary>
    public static bool IsSkillPreview { get => Current.IsSkillPreview; set => Current.IsSkillPreview = value; }

    /// <summary>The one of the stage, also while a preview lies over it.</summary>
    public static IngameCamera? Instance => Current.Instance;

    private static State Current => Host.Current.Service<State>();

    /// <summary>Its height in the world.</summary>
    public static float GetCameraPos() => IsSkillPreview ? 0 : Current.IngameCameraSize;

    /// <summary>How high in the world the safe part of the screen begins.</summary>
    /// <param name="withCamera">Counted from the camera's own height.</param>
    public static float GetPosOffset(bool withCamera)
    {
        if (IsSkillPreview) return Current.SkillPreviewCameraSize * -0.5f - 0.6f;
        if (!Instance.Exists() || !Instance._mainCamera.Exists()) return 0;
        var unsafeShare = Util.GetSafeArea().Min.Y / Host.Current.Display.Size.Y;
        return Instance._mainCamera.Size * 2 * unsafeShare + (withCamera ? Current.IngameCameraSize : 0);
    }

    public void HideMainCam() => _mainCamera!.Object.IsActive = false;

    public void ShowMainCam() => _mainCamera!.Object.IsActive = true;

    /// <summary>Sees as much of the width on tall screens as on others. Tells how far it rose for that.</summary>
    public float Fit()
    {
        var size = _mainCamera!.Size = ScreenScale.GetCameraSize(_defaultSize, _maxSize);
        if (IsSkillPreview)
        {
            Current.SkillPreviewCameraSize = size;
            return 0;
        }
        var rise = size - Current.IngameCameraSize;
        Current.IngameCameraSize = size;
        Transform.Position = Transform.Position with { Y = size };
        return rise;
    }

    protected override void OnCreated()
    {
        _mainCamera ??= Object.Need<Camera>();
        if (!IsSkillPreview) Current.Instance = this;
        Fit();
    }

    private sealed class State
    {
        public bool IsSkillPreview { get; set; }
        public IngameCamera? Instance { get; set; }
        public float SkillPreviewCameraSize { get; set; }
        public float IngameCameraSize { get; set; }
    }
}
