/*
 * Loads a content file as XML and ties every later complaint to its source file and line, by way
 * of Error.
 */
using System.Xml;
using System.Xml.Linq;

namespace Zorpa.Engine;

/// <summary>XML of the content that knows file and line of each of its parts.</summary>
internal static class ContentXml
{
    public static XElement Read(AssetFile file)
    {
        try
        {
            using var stream = file.Open();
            var document = XDocument.Load(stream, LoadOptions.SetLineInfo);
            // Error finds the file through the document, so it works only for parts still attached
            // to it.
            document.AddAnnotation(file);
            // Indentation is dropped while loading, so text left over was really written between
            // the tags.
            if (document.DescendantNodes().OfType<XText>().FirstOrDefault() is { } stray)
                throw stray.Error($"\"{stray.Value.Trim()}\" belongs to nothing; values are written as attributes.");
            return document.Root!;
        }
        catch (XmlException error)
        {
            throw new ContentException(file.Source, error.LineNumber, error.Message);
        }
    }

    public static ContentException Error(this XObject place, string message) =>
        new(place.Document!.Annotation<AssetFile>()!.Source, ((IXmlLineInfo)place).LineNumber, message);

    public static XAttribute Need(this XElement element, string name) =>
        element.Attribute(name) ?? throw element.Error($"<{element.Name}> needs {name}=\"…\".");
}
