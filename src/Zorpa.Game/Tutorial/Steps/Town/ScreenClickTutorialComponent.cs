using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>The player presses something on an open screen. It is seen through a hole in the darkness, and nothing else can be touched.</summary>
public abstract class ScreenClickTutorialComponent : TutorialComponent
{
    /// <summary>So long the step waits for what it leads to. The player has heard by then why it doesn't come.</summary>
    private const float Patience = 10;

    protected ScreenClickTutorialComponent() => (ProcessType, HandType, IsDimmedUse) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand, true);

    public override bool IsPossible => Target is { IsActiveInTree: true };

    protected abstract SceneObject? Target { get; }

    public override void Init(TutorialView? view) => view?.ShowThrough(() => Target?.Area);

    public override Vector3 GetHandPos() => PointOf(new Vector2(0.5f));

    public override Vector3 GetArrowPos() => PointOf(new Vector2(0.5f, 1));

    public override IEnumerator DoAction(Pos3? touched)
    {
        Press();
        yield return null;
    }

    /// <summary>Does what it is there for.</summary>
    protected virtual void Press() => Target?.Find<Button>()?.Click();

    /// <summary>Something on a screen, while that is open.</summary>
    protected static SceneObject? On<T>(string name) where T : BaseUI =>
        UIManager.GetUI<T>() is { IsActive: true } screen ? screen.Object.FindNamed(name) : null;

    internal static IEnumerator WaitFor(Func<bool> isThere)
    {
        for (var patience = Patience; !isThere() && patience > 0; patience -= Host.Current.Clock.Delta) yield return null;
    }

    private Vector3 PointOf(Vector2 share) =>
        Target?.Area is { } area ? area.Transform.ToWorld(new Vector3(area.Rect.At(share), 0)) : default;
}
