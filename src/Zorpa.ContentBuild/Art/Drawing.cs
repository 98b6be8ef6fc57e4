/*
 * Loads an SVG, checks it as a whole and splits it into parts that can be drawn one at a time. The
 * constructor does all the reading and checking, and FindParts decides there whether the file is a
 * rig or a plain picture with looks. Draw takes one of these parts and renders it from a copy,
 * after hiding what doesn't belong to it. The parts point at elements of the loaded document, so
 * Draw needs a part of the same Drawing.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Zorpa.ContentBuild;

/// <summary>An SVG file: one picture, maybe with other looks, or a rig whose groups are pictures of their own.</summary>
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
            // Keeps line numbers on the elements, which Fault reads to tell where a problem
            // stands.
            _document = XDocument.Load(stream, LoadOptions.SetLineInfo);
        }
        catch (XmlException error)
        {
            throw new ContentException(source.Path, error.LineNumber, error.Message);
        }
        Root = _document.Root!;
        // Comes before FindParts, so ids are known to be unique when they become the names of
        // parts, by which RigTemplate looks up parents.
        Check();
        // A missing viewBox is null and fails the pattern, like one that starts elsewhere: "0 0
        // 300 200" gives 300 by 200, "10 0 300 200" is refused.
        Size = Numbers(Root, "viewBox", 4) is [0, 0, > 0 and var width, > 0 and var height]
            ? new Vector2(width, height)
            : throw Fault(Root, "The picture needs a viewBox=\"0 0 width height\".");
        if (Numbers(Root, "data-border", 4) is [var left, var top, var right, var bottom])
            Border = new Border(left, top, right, bottom);
        // Needs Size, since Pivot falls back to half of it. Spreading runs the lazy PartsOf to its
        // end, so its faults are thrown here.
        Parts = [.. FindParts()];
    }

    public Vector2 Size { get; }
    public Border Border { get; }

    /// <summary>The point of the sheet that stands where the picture is put; the middle unless the file says so.</summary>
    public Vector2 Pivot => PivotOf(Root) ?? Size / 2;

    /// <summary>The picture without a name and its looks by theirs, or the parts of a rig in the order in which they are drawn.</summary>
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
            // The copy has the same elements in the same order, so the number of elements before
            // the part finds its twin there. The loaded document stays unchanged for the next
            // call.
            var index = _document.Descendants().TakeWhile(element => element != part.Element).Count();
            var shown = copy.Descendants().ElementAt(index);
            if (part.Replaced is { } replaced) Exchange(replaced, shown);
            else Isolate(shown);
        }
        using var svg = new SKSvg();
        using var reader = copy.CreateReader();
        var drawn = svg.Load(reader) ?? throw Fault(part.Element, "This can't be drawn.");
        using var recorder = new SKPictureRecorder();
        // Recorded anew within the sheet's size, the result doesn't belong to svg, which is
        // disposed of on return.
        recorder.BeginRecording(SKRect.Create(Size.X, Size.Y)).DrawPicture(drawn);
        return recorder.EndRecording();
    }

    private static void Isolate(XElement shown)
    {
        // Goes from the group up to the root. At each level display is removed, since a hidden
        // ancestor would hide the part as well, and the siblings are hidden, among them the parent
        // part's own shapes. Defs stay, because the part may use gradients in them.
        foreach (var level in shown.AncestorsAndSelf())
        {
            level.Attribute("display")?.Remove();
            foreach (var other in level.ElementsBeforeSelf().Concat(level.ElementsAfterSelf()).Where(IsSeen)) Hide(other);
        }
        foreach (var inner in shown.Elements().Where(IsPart)) Hide(inner);
    }

    private static void Exchange(string[] replaced, XElement shown)
    {
        foreach (var other in shown.Document!.Descendants().Where(element => replaced.Contains(element.Attribute("id")?.Value))) Hide(other);
        shown.Attribute("display")?.Remove();
    }

    /// <summary>A rig is a file whose topmost groups have joints. A group in a part that has a joint, too, moves with it.</summary>
    private IEnumerable<DrawingPart> FindParts()
    {
        if (!Root.Elements().Any(IsPart))
            return [new DrawingPart("", "", Root, Pivot, null, false, false), .. Root.Descendants().Where(IsLook).Select(ReadLook)];
        if (Root.Elements().FirstOrDefault(element => IsSeen(element) && !IsPart(element)) is { } stray)
            throw Fault(stray, $"In a rig this <{stray.Name.LocalName}> belongs to no part. Put it into a group with its joint: data-pivot=\"x,y\".");
        return PartsOf(Root, "");
    }

    /// <summary>
    /// Gives each part before those inside it, as RigTemplate needs the parent's object first. A
    /// body holding an arm with a hand gives body, arm, hand with the parents "", "body", "arm".
    /// </summary>
    private IEnumerable<DrawingPart> PartsOf(XElement owner, string parent)
    {
        foreach (var group in owner.Elements().Where(IsPart))
        {
            var name = NameOf(group);
            var own = group.Elements().Where(element => IsSeen(element) && !IsPart(element)).ToList();
            // A part's own shapes become one picture, drawn before the inner parts, so a shape
            // that follows an inner part would move from above it to below.
            if (own.Find(shape => shape.ElementsBeforeSelf().Any(IsPart)) is { } late)
                throw Fault(late, $"A part's own shapes lie below the parts in it. Move this up, or make it a part of \"{name}\".");
            yield return new DrawingPart(name, parent, group, PivotOf(group)!.Value, SwingOf(group), IsHidden(group), own.Count == 0);
            foreach (var inner in PartsOf(group, name)) yield return inner;
        }
    }

    private DrawingPart ReadLook(XElement group)
    {
        var replaced = group.Attribute("data-instead")!.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (Array.Find(replaced, id => !Root.Descendants().Any(element => element.Attribute("id")?.Value == id)) is { } missing)
            throw Fault(group, $"Nothing here has the id \"{missing}\", which this look stands in for.");
        return new DrawingPart(NameOf(group), "", group, Pivot, null, true, false, replaced);
    }

    private string NameOf(XElement group) => group.Attribute("id")?.Value ?? throw Fault(group, "A part of a rig or another look needs an id.");

    private static bool IsLook(XElement element) => element.Attribute("data-instead") is not null;

    private static bool IsPart(XElement element) => element.Name.LocalName == "g" && element.Attribute("data-pivot") is not null;

    private static bool IsSeen(XElement element) => element.Name.LocalName is not ("defs" or "title" or "desc");

    private static bool IsHidden(XElement group) => group.Attribute("display")?.Value == "none";

    private static void Hide(XElement element) => element.SetAttributeValue("display", "none");

    private float? SwingOf(XElement group) => Numbers(group, "data-swing", 1)?[0];

    private Vector2? PivotOf(XElement element) => Numbers(element, "data-pivot", 2) is [var x, var y] ? new Vector2(x, y) : null;

    /// <summary>
    /// Null only if the attribute is missing. Text that is no number becomes NaN and is refused
    /// like an infinity, so "12, 30" gives two numbers and "12,x" a fault.
    /// </summary>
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
        // All ids are gathered first, so a reference may point to an element further down.
        var ids = new HashSet<string>();
        foreach (var element in Root.Descendants())
            if (element.Attribute("id")?.Value is { } id && !ids.Add(id)) throw Fault(element, $"The id \"{id}\" stands here twice.");
        foreach (var element in Root.DescendantsAndSelf())
        {
            if (Unwanted.Contains(element.Name.LocalName))
                throw Fault(element, $"<{element.Name.LocalName}> isn't drawn everywhere alike. Use plain shapes and gradients.");
            // Only a value that is wholly a reference is looked up: fill="url(#sky)" needs an
            // element with the id "sky".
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
