namespace Zorpa.Engine;

/// <summary>How files of one kind become assets.</summary>
/// <param name="Name">As the content build calls it: "template".</param>
/// <param name="Type">What <paramref name="Read"/> makes; kinds derived from it are read the same way.</param>
internal sealed record AssetKind(string Name, Type Type, Func<AssetFile, object> Read);
