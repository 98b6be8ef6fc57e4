using System.Numerics;

namespace Zorpa;

/// <summary>How a new screen finds its place on the canvas and its words.</summary>
public partial class BaseUI
{
    private Area? _cachedRect;

    /// <summary>Keeps clear of notches and rounded corners on all sides.</summary>
    [Authored] public bool IsSafeArea { get; set; }

    /// <summary>Keeps clear of them, but reaches down to the edge of the screen.</summary>
    [Authored] public bool IsSafeAreaOnlyTop { get; set; }

    /// <summary>Once, right after it was made.</summary>
    public virtual void Init(SceneObject? canvas)
    {
        Init();
        _cachedRect = Object.Area;
        if (canvas.Exists()) Object.SetParent(canvas, keepWorld: false);
        Transform.LocalScale = Vector3.One;
        if (IsSafeArea) SetSafeArea();
        if (IsSafeAreaOnlyTop) SetSafeTopArea();
        SetSingleSafeArea();
        _cachedRect.Fill();
        ApplyLocalization();
        if (_okButton.Exists()) _okButton.Clicked += OnClickOk;
        if (_closeButton.Exists()) _closeButton.Clicked += OnClickClose;
        OnInit();
    }

    public void SetSafeArea()
    {
        _cachedRect.FitToSafeArea();
        Object.RestoreOriginalSizes();
    }

    public void SetSafeTopArea()
    {
        _cachedRect.FitToSafeTop();
        Object.RestoreOriginalSizes();
    }

    /// <summary>Parts that keep clear on their own.</summary>
    public void SetSingleSafeArea()
    {
        foreach (var part in Object.FindAll<SingleSafeArea>()) part.SetSafeArea();
    }

    /// <summary>Only once: who sets a text later localises it.</summary>
    public void ApplyLocalization() => LocalizeHelper.Localize(Object);
}
