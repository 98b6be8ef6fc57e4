using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Zorpa.ContentBuild;

/// <summary>An SVG file: one picture, or a rig whose groups are pictures of their own.</summary>
internal sealed partial class Drawing
{
    /// <summary>What would look different on another machine, or not be drawn at all.</summary>
    private static readonly HashSet<string> Unwanted = ["filter", "mask", "style", "text", "image", "foreignObject", "script"];

    private readonly SourceFile _source;
    private readonly XDocument _document;

    public Drawing(SourceFile source)
    {
        _source = source;
        try
        {
            using var stream = new MemoryStream(source.Bytes);
            _document = XDocument.Load(stream, LoadOptions.SetLineInfo);
        }
        catch (XmlException error)
        {
            throw new ContentException(source.Path, error.LineNumber, error.Message);
        }
        Root = _document.Root!;
        Check();
        Size = Numbers(Root, "viewBox", 4) is [0, 0, > 0 and var width, > 0 and var height]
            ? new Vector2(width, height)
            : throw Fault(Root, "The picture needs a viewBox=\"0 0 width height\".");
        if (Numbers(Root, "data-border", 4) is [var left, var top, var right, var bottom])
            Border = new Border(left, top, right, bottom);
        Parts = [.. FindParts()];
    }

    public Vector2 Size { get; }
    public Border Border { get; }

    /// <summary>The point of the sheet that stands where the picture is put; the middle unless the file says so.</summary>
    public Vector2 Pivot => PivotOf(Root) ?? Size / 2;

    /// <summary>One part without a name, or those of a rig in the order in which they are drawn.</summary>
    public IReadOnlyList<DrawingPart> Parts { get; }

    public bool IsSliced => Border != default;
    public bool IsRig => Parts[0].Name != "";

    private XElement Root { get; }

    /// <summary>One part alone, in its place on the sheet, even if the file hides it.</summary>
    public SKPicture Draw(DrawingPart part)
    {
        var copy = new XDocument(_document);
        if (part.Name != "")
        {
            var index = _document.Descendants().TakeWhile(element => element != part.Element).Count();
            var shown = copy.Descendants().ElementAt(index);
            foreach (var level in shown.AncestorsAndSelf())
            {
                level.Attribute("display")?.Remove();
                foreach (var other in level.ElementsBeforeSelf().Concat(level.ElementsAfterSelf()).Where(IsGroup))
                    other.SetAttributeValue("display", "none");
            }
        }
        using var svg = new SKSvg();
        using var reader = copy.CreateReader();
        var drawn = svg.Load(reader) ?? throw Fault(part.Element, "This can't be drawn.");
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(Size.X, Size.Y)).DrawPicture(drawn);
        return recorder.EndRecording();
    }

    /// <summary>A rig is a file whose topmost groups have joints. The groups in its head are parts, too: the face.</summary>
    private IEnumerable<DrawingPart> FindParts()
    {
        if (!Root.Elements().Any(element => IsGroup(element) && element.Attribute("data-pivot") is not null))
        {
            yield return new DrawingPart("", "", Root, Pivot, false, false);
            yield break;
        }
        foreach (var group in GroupsOf(Root))
        {
            var name = NameOf(group);
            var pivot = PivotOf(group) ?? throw Fault(group, $"The part \"{name}\" needs its joint: data-pivot=\"x,y\".");
            var holdsParts = name == "head";
            yield return new DrawingPart(name, "", group, pivot, IsHidden(group), holdsParts || !group.HasElements);
            if (!holdsParts) continue;
            foreach (var inner in GroupsOf(group))
                yield return new DrawingPart(NameOf(inner), name, inner, PivotOf(inner), IsHidden(inner), !inner.HasElements);
        }
    }

    private IEnumerable<XElement> GroupsOf(XElement owner)
    {
        foreach (var element in owner.Elements())
        {
            if (IsGroup(element)) yield return element;
            else if (element.Name.LocalName is not ("defs" or "title" or "desc"))
                throw Fault(element, $"In a rig this <{element.Name.LocalName}> belongs to no part. Put it into a group.");
        }
    }

    private string NameOf(XElement group) => group.Attribute("id")?.Value ?? throw Fault(group, "A part of a rig needs an id.");

    private static bool IsGroup(XElement element) => element.Name.LocalName == "g";

    private static bool IsHidden(XElement group) => group.Attribute("display")?.Value == "none";

    private Vector2? PivotOf(XElement element) => Numbers(element, "data-pivot", 2) is [var x, var y] ? new Vector2(x, y) : null;

    private float[]? Numbers(XElement element, string attribute, int count)
    {
        if (element.Attribute(attribute) is not { } found) return null;
        var numbers = found.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(text => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : float.NaN).ToArray();
        return numbers.Length == count && numbers.All(float.IsFinite)
            ? numbers
            : throw Fault(element, $"{attribute}=\"{found.Value}\" should be {count} numbers.");
    }

    private void Check()
    {
        var ids = Root.Descendants().Select(element => element.Attribute("id")?.Value).ToHashSet();
        foreach (var element in Root.DescendantsAndSelf())
        {
            if (Unwanted.Contains(element.Name.LocalName))
                throw Fault(element, $"<{element.Name.LocalName}> isn't drawn everywhere alike. Use plain shapes and gradients.");
            foreach (var attribute in element.Attributes())
                if (Reference().Match(attribute.Value) is { Success: true } match && !ids.Contains(match.Groups[1].Value))
                    throw Fault(element, $"{attribute.Name.LocalName}=\"{attribute.Value}\" leads to nothing in this file.");
        }
    }

    private ContentException Fault(XElement element, string problem) =>
        new(_source.Path, ((IXmlLineInfo)element).LineNumber, problem);

    [GeneratedRegex(@"^url\(#(.*)\)$")]
    private static partial Regex Reference();
}
