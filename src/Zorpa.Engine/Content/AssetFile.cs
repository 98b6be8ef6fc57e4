namespace Zorpa.Engine;

/// <summary>A file of the built content, with the source it was made from for error messages.</summary>
/// <param name="Name">Name of the asset: "ui/ingame_p_pause".</param>
/// <param name="Source">The file that a person would edit: "content/templates/ui/pause.xml".</param>
public sealed record AssetFile(string Name, string Source, Func<Stream> Open);
