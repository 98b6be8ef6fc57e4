using System.Xml.Linq;

namespace Zorpa.Engine;

/// <summary>Reads behaviour data: an object of the class that the file's topmost element names, with all its parts.</summary>
internal sealed class DataReader(Host host, AssetFile file) : PlanReader(host, file)
{
    public object Read() => ReadBoth().First;

    public DataTemplate ReadTemplate() => new(ReadBoth().Plan);

    protected override bool IsOwnAttribute(XAttribute attribute) =>
        base.IsOwnAttribute(attribute) || attribute.Parent == Root && attribute.Name.LocalName is "name" or "bundle";

    protected override PlannedValue FindInScene(Type type, string path) =>
        throw new FormatException($"Behaviour data belongs to no scene, so it can't refer to a {type.Name}.");

    private (Plan Plan, object First) ReadBoth()
    {
        Try(Root, () => AddPart(Root, FindType(Root, "class with authored members", AuthoredType.Has)));
        return Finish();
    }
}
