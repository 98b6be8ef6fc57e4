namespace Zorpa.Engine;

public sealed partial class SceneObject
{
    private int _treeIndex;

    /// <summary>Its number when the whole world is walked depth first; higher is drawn later.</summary>
    internal int TreeIndex
    {
        get
        {
            Host.NumberTree();
            return _treeIndex;
        }
    }

    internal void Number(ref int next)
    {
        _treeIndex = next++;
        foreach (var child in _children) child.Number(ref next);
    }
}
