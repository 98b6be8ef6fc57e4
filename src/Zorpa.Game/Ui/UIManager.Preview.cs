using System.Numerics;

namespace Zorpa;

/// <summary>A preview of a skill has screens of its own. Those of the scene below wait untouched, each at its canvas.</summary>
public sealed partial class UIManager
{
    private readonly List<BaseUI> _screensBelow = [];
    private readonly List<SceneObject> _placesBelow = [];

    /// <summary>No screen is open, and the interface of the stage becomes a piece of the preview's small world.</summary>
    public static void OnLoadSkillPreview()
    {
        Instance?.PutScreensAside();
        if (GetCanvasTransform(UICanvasType.INGAME_UI) is not { } canvas) return;
        canvas.Need<Canvas>().IsFixed = true;
        canvas.Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>The screens of the preview are gone, and the others are back as they were.</summary>
    public static void OnUnloadSkillPreview()
    {
        if (GetCanvasTransform(UICanvasType.INGAME_UI) is { } canvas) canvas.Need<Canvas>().IsFixed = false;
        Instance?.TakeScreensBack();
    }

    public static void GoBackInGameScene()
    {
        if (!SceneManager.IsIngameScene) return;
        OnUnloadSkillPreview();
        if (!GetUI<InGameTopBg>().Exists()) Open(UISet.InGame);
    }

    private void PutScreensAside()
    {
        CloseEach(screen => screen.ClosesByItself);
        HideDimmed();
        foreach (var canvas in _canvases)
        {
            var place = new SceneObject("Below", canvas.Object) { IsActive = false };
            var area = place.Add<Area>();
            (area.AnchorMin, area.AnchorMax) = (Vector2.Zero, Vector2.One);
            area.Fill();
            _placesBelow.Add(place);
            foreach (var child in ChildrenOfScene(canvas)) child.SetParent(place, keepWorld: false);
        }
        _screensBelow.AddRange(Screens.Where(screen => !screen.AlwaysOpen));
        _uis.RemoveAll(_screensBelow.Contains);
    }

    private void TakeScreensBack()
    {
        if (_placesBelow.Count == 0) return;
        CloseForNewScene(Screens.Where(screen => !screen.AlwaysOpen));
        foreach (var canvas in _canvases)
            foreach (var child in ChildrenOfScene(canvas)) child.DestroyNow();
        foreach (var place in _placesBelow)
        {
            foreach (var child in place.Children.ToArray()) child.SetParent(place.Parent, keepWorld: false);
            place.DestroyNow();
        }
        _placesBelow.Clear();

        var back = _screensBelow.ToArray();
        _screensBelow.Clear();
        _uis.InsertRange(0, back);
        foreach (var screen in back) screen.ComeBack();
        RenewDimmed();
    }

    /// <summary>Without what serves every scene.</summary>
    private SceneObject[] ChildrenOfScene(UICanvas canvas) =>
    [
        .. canvas.Object.Children.Where(child => child != _dimBg && !_placesBelow.Contains(child) && child.Get<BaseUI>() is not { AlwaysOpen: true }
            && !child.Get<BaseLoading>().Exists()),
    ];
}
