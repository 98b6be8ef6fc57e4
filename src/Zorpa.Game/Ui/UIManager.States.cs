/*
 * Records the direct children of each canvas on a stack and later rebuilds the canvases from a
 * record. PushState reads placement, activity and screen data through Remember. PopState closes
 * the open screens, then gives Restore each recorded child that was active and still exists.
 * BeginStates clears the stack and pushes the scene's plain set, so that record lies at the
 * bottom.
 */
namespace Zorpa;

/// <summary>Snapshots of the canvases: who opens something over the whole screen takes one first and returns to it.</summary>
public sealed partial class UIManager
{
    private readonly Stack<UIState> _states = [];

    public static void PushState()
    {
        if (Instance is not { } manager) return;
        var state = new UIState();
        foreach (var canvas in manager._canvases)
            foreach (var child in canvas.Object.Children.ToArray())
                if (IsRemembered(child)) state.Infos.Add(Remember(child));
        manager._states.Push(state);
    }

    /// <summary>Closes everything and puts back what the last snapshot holds. The first one stays for the next time.</summary>
    public static void PopState()
    {
        if (Instance is not { _states.Count: > 0 } manager) return;
        // With two snapshots, the first call takes the upper one off; later calls only read the
        // bottom one, so the stack doesn't run empty here.
        var state = manager._states.Count == 1 ? manager._states.Peek() : manager._states.Pop();
        var restored = state.Infos.FindAll(info => info.IsActive && info.Target.Exists() && info.Parent.Exists());
        // CloseUI receives true for an active screen that this snapshot reopens, and false for the
        // others.
        CloseAll(screen => screen.IsActive && restored.Exists(info => info.Target == screen.Object));
        // Checked again, because closing or restoring one screen may have destroyed another's
        // object or parent.
        foreach (var info in restored)
            if (info.Target.Exists() && info.Parent.Exists()) Restore(info);
        RenewDimmed();
        SortBalloons();
    }

    public static void ClearState() => Instance?._states.Clear();

    /// <summary>Whether a snapshot will bring back an open screen of exactly that class.</summary>
    public static bool IsStateReserved(Type type) =>
        Instance is { } manager
        && manager._states.Any(state => state.Infos.Exists(info => info.IsActive && info.Target.Get<BaseUI>()?.GetType() == type));

    private static bool IsRemembered(SceneObject child) =>
        child.Exists()
        && !child.Get<BaseLoading>().Exists()
        && !child.Get<BaseBalloon>().Exists()
        && child.Get<BaseUI>() is not ({ StaysOutOfSnapshots: true } or { AlwaysOpen: true });

    private static UIStateInfo Remember(SceneObject child)
    {
        var screen = child.Get<BaseUI>();
        screen?.PushUI();
        var place = child.Transform;
        // Inactive children are recorded too, but PopState and IsStateReserved pass over them.
        return new UIStateInfo(
            child, child.Parent!, place.LocalPosition, place.LocalScale, place.LocalRotation,
            child.IsActiveInTree, child.SiblingIndex, screen?.GetUIData());
    }

    private static void Restore(UIStateInfo info)
    {
        var target = info.Target;
        target.SetParent(info.Parent, keepWorld: false);
        (target.Transform.LocalPosition, target.Transform.LocalScale) = (info.LocalPosition, info.LocalScale);
        target.Transform.LocalRotation = info.LocalRotation;
        if (target.Get<BaseUI>() is { } screen)
        {
            if (info.Data is not null) screen.SetUIData(info.Data);
            screen.PopUI();
        }
        else target.IsActive = true;
        // Follows SetParent, because the index counts among the children of the restored parent.
        target.SiblingIndex = info.SiblingIndex;
    }
}
