namespace Zorpa;

/// <summary>A figure made of many parts that are drawn one over the other.</summary>
public abstract class Base3DModel : BaseSceneObject
{
    protected List<Image> _renderers = [];

    public override void Init()
    {
        base.Init();
        _renderers = Object.FindAll<Image>(withInactive: true);
    }
}
