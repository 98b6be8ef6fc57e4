namespace Zorpa;

/// <summary>Names the template of a screen or view in the bundle "ui".</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class BundleableAttribute(string bundleName) : Attribute
{
    public string BundleName => bundleName;
}
