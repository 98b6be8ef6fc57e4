using System.Numerics;

namespace Zorpa;

public sealed partial class UIManager
{
    /// <summary>Everything that lay on the canvases at one moment, back to front.</summary>
    public sealed class UIState
    {
        public List<UIStateInfo> Infos { get; } = [];
    }

    public sealed record UIStateInfo(
        SceneObject Target,
        SceneObject Parent,
        Vector3 LocalPosition,
        Vector3 LocalScale,
        Quaternion LocalRotation,
        bool IsActive,
        int SiblingIndex,
        UIData? Data);
}
