using System.Numerics;

namespace Zorpa;

/// <summary>Leads the size of an object, which is its own unless another is given.</summary>
public sealed class FadeScale : Fade
{
    [Authored] private SceneObject? _tran;

    protected override void Set(float value) => (_tran ?? Object).Transform.LocalScale = new Vector3(value);
}
