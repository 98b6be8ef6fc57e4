namespace Zorpa.Tests;

/// <summary>The game's own canvases with small screens that a test describes, besides those of the game.</summary>
public abstract class ScreenTest : GameTest
{
    private readonly Downloads _downloads = new();
    private readonly List<(string, string)> _templates = [];

    protected ScreenTest() : base(new HostSettings { Assemblies = [typeof(Game).Assembly, typeof(ScreenTest).Assembly] }) =>
        Enter("OstrelScene");

    /// <summary>A screen that covers the whole canvas, of a class and with what content can say about it.</summary>
    protected void Template<T>(string settings = "", string content = "<Shape fill='#FFFFFF'/>") where T : BaseUI
    {
        var name = typeof(T).GetCustomAttributes(false).OfType<BundleableAttribute>().Single().BundleName;
        Template(name, $"<{typeof(T).Name} {settings}/>{content}");
    }

    protected void Template(string name, string content)
    {
        _templates.Add((name, $"<template name='{name}' rect='stretch'>{content}</template>"));
        _downloads.Add("ui", [], [.. _templates]);
        _downloads.End();
    }

    protected static SceneObject Canvas(UICanvasType type) => UIManager.GetCanvasTransform(type)!;

    /// <summary>Everything open on a canvas, back to front.</summary>
    protected static string Open(UICanvasType type) =>
        string.Join(' ', Canvas(type).Children.Where(child => child.IsActive).Select(child => child.Name.Replace("(Clone)", "")));
}

/// <summary>A screen that remembers what happened to it.</summary>
public abstract class TestScreen : BaseUI
{
    public List<string> Heard { get; } = [];

    public override void OnShowEvent() => OnCloseUICallback += UIManager.CloseEventPopup;
    public override UIData? GetUIData() => new ShopUIData { ShopType = "coins" };
    public override void SetUIData(UIData data) => Heard.Add(((ShopUIData)data).ShopType);
    protected override void OnInit() => Heard.Add("init");
    protected override void OnShow() => Heard.Add("show");
    protected override void OnClose() => Heard.Add("close");
}

[Bundleable("First")]
public class FirstScreen : TestScreen;

[Bundleable("Second")]
public sealed class SecondScreen : TestScreen;

[Bundleable("Third")]
public sealed class ThirdScreen : TestScreen;

[Bundleable("Derived")]
public sealed class DerivedScreen : FirstScreen;

[Bundleable("Gone")]
public sealed class GoneScreen : BasePopup;
