/*
 * Builds a template's plan from its XML, turning paths into indices of pieces. Read adds the
 * topmost object as piece 0, then ReadChildren and ReadChild go down the elements and append
 * objects, components and the pieces of used templates. What can refer to any object waits until
 * the tree is complete: first values for offers of used templates, then this template's own
 * offers, and last the attributes of components, which Finish reads. Pieces, _root and _content
 * gather state along the way, so a reader is good for one Read.
 */
using System.Xml.Linq;

namespace Zorpa.Engine;

/// <summary>Reads a template: objects with their components, and other templates that it uses.</summary>
internal sealed partial class TemplateReader(Host host, AssetFile file) : PlanReader(host, file)
{
    private WrittenObject _root = null!;
    /// <summary>
    /// Index of the piece that takes objects from users of this template; -1 while none is marked.
    /// </summary>
    private int _content = -1;

    public ObjectTemplate Read()
    {
        if (Root.Name != "template") throw Root.Error($"A template begins with <template name=\"…\">, not with <{Root.Name}>.");

        Try(Root, () => _root = Root.Attribute("like") is null ? AddObject(Root, parent: -1) : Use(Root, "like", into: -1));
        // Without a topmost object _root is still null, so reading can't go on to collect more
        // errors.
        ThrowErrors();
        var into = ContentOf(_root);
        MarkContent(Root, into);
        ReadChildren(Root.Elements().Where(child => child.Name != "offer"), _root, into);
        // Comes after the children, so that a content mark written here wins, and before the
        // offers, so that new ones can add to those taken over.
        if (_root.Template is { } like) Inherit(like);
        foreach (var (use, thing) in _uses) FillOffers(use, thing);
        foreach (var offer in Root.Elements("offer")) Try(offer, () => AddOffer(offer));
        var (plan, first) = Finish();
        return new ObjectTemplate((SceneObject)first, plan) { Content = _content, Offers = _offers };
    }

    /// <summary>What is like another one offers the same and takes things into the same place, unless it says otherwise.</summary>
    private void Inherit(ObjectTemplate like)
    {
        // The indices hold as they are, because the other template's pieces start at 0 here too.
        // The lists are copied, since AddOffer may add to them.
        foreach (var (name, targets) in like.Offers) _offers.Add(name, [.. targets]);
        if (_content < 0) _content = like.Content;
    }

    protected override PlannedValue FindInScene(Type type, string path)
    {
        var target = TargetOf(path);
        if (type == typeof(SceneObject)) return new PlannedValue.Made(target);
        if (type == typeof(Transform)) return new PlannedValue.TransformOf(target);
        if (type == typeof(Area) && Pieces[target] is ObjectPiece { Place: not null }) return new PlannedValue.AreaOf(target);
        // When several components fit, for instance by an interface, the first in the order of the
        // pieces is taken.
        foreach (var component in ComponentsOf(target))
            if (type.IsAssignableFrom(TypeOf(component))) return new PlannedValue.Made(component);
        var others = ComponentsOf(target).Select(component => TypeOf(component).Name);
        throw new FormatException($"\"{path}\" has no {type.Name}; {Nearest.Hint(type.Name, others)}");
    }

    /// <summary>The object at the end of a path: with a dot, the one inside a used template that this offer is about.</summary>
    private int TargetOf(string path)
    {
        // "." and "Door/Handle" are plain paths; in "Door.handle" the dot stands inside the last
        // name, so it leads to an offer or member.
        if (path.LastIndexOf('.') <= path.LastIndexOf('/') + 1) return _root.At(path).Index;
        var piece = TargetsOf(path).First().Piece;
        // An offer may be about a component; the object that carries it is what the path means.
        return Pieces[piece] is PartPiece part ? part.Owner : piece;
    }

    private IEnumerable<int> ComponentsOf(int thing) =>
        Enumerable.Range(0, Pieces.Count).Where(index => Pieces[index] is PartPiece part && part.Owner == thing);

    /// <param name="into">Where objects go: of a used template, into the object marked as its content; -1 where none is.</param>
    private void ReadChildren(IEnumerable<XElement> elements, WrittenObject parent, int into)
    {
        foreach (var element in elements) Try(element, () => ReadChild(element, parent, into));
    }

    private void ReadChild(XElement element, WrittenObject parent, int into)
    {
        // Case decides: a capital begins a component, while object and use are small.
        if (char.IsUpper(element.Name.LocalName[0]))
        {
            AddComponent(element, parent);
            return;
        }
        if (element.Name.LocalName is not ("object" or "use"))
            throw new FormatException($"<{element.Name}> means nothing here; write object, use, or the name of a component.");
        // Components need no such place and were handled above. Only a used template can give -1,
        // so parent.Template is set here.
        if (into < 0)
            throw new FormatException($"{parent.Template!.Name} has no object marked content=\"true\" that could take this.");

        // The piece goes below into, but the child is listed under the parent as written. For a
        // template used at 5 with its content at 2, the new object's Parent is 7.
        var child = element.Name == "use" ? Use(element, "template", into) : AddObject(element, into);
        parent.Children.Add(child);
        var content = ContentOf(child);
        MarkContent(element, content);
        ReadChildren(element.Elements(), child, content);
    }

    /// <summary>Where objects written inside this one go; -1 for nowhere.</summary>
    private static int ContentOf(WrittenObject thing) => thing.Template switch
    {
        null => thing.Index,
        { Content: < 0 } => -1,
        var used => thing.Index + used.Content,
    };

    private void AddComponent(XElement element, WrittenObject parent)
    {
        if (parent == _root && File.Name.StartsWith(SceneLoading.Bundle, StringComparison.OrdinalIgnoreCase))
            throw new FormatException("A scene is no object; put its components on the objects in it.");
        var type = FindType(element, "component", IsComponent);
        if (type == typeof(Area)) throw new FormatException("An area is written as rect=\"…\" of its object.");
        // Only a true subclass replaces what the other template has; writing the same class again
        // adds a second component.
        if (parent == _root && BasisOf(type) is { } basis) DerivePart(basis, element, type);
        else AddPart(element, type, parent.Index);
    }

    /// <summary>What the template that this one is like has in the place of such a component.</summary>
    private int? BasisOf(Type type) => _root.Template is null ? null
        : ComponentsOf(_root.Index).Select(part => (int?)part).FirstOrDefault(part => type.IsSubclassOf(TypeOf(part!.Value)));

    private WrittenObject AddObject(XElement element, int parent)
    {
        var piece = new ObjectPiece(parent, element.Need("name").Value);
        var index = Pieces.Count;
        // Added before its attributes are read, because SetObject replaces the piece at this index
        // with a changed copy.
        Pieces.Add(piece);
        foreach (var attribute in element.Attributes())
            Try(attribute, () =>
            {
                // The content attribute is left to MarkContent, and bundle is accepted on the
                // topmost element only.
                var name = attribute.Name.LocalName;
                if (ObjectAttributes.Has(name)) SetObject(index, name, attribute.Value);
                else if (name != "content" && (name != "bundle" || element != Root))
                    throw new FormatException($"An object has no \"{name}\"; {Nearest.Hint(name, ObjectAttributes.Names)}");
            });
        return new WrittenObject(piece.Name, index, template: null);
    }

    private void SetObject(int index, string attribute, string text) =>
        Pieces[index] = ObjectAttributes.Set((ObjectPiece)Pieces[index], attribute, text);

    /// <summary>
    /// For a use, index is the content object inside the used template, so marking the use passes
    /// that place on to this template's users.
    /// </summary>
    private void MarkContent(XElement element, int index)
    {
        if (element.Attribute("content") is not { } mark) return;
        Try(mark, () =>
        {
            if (!TextValue.Read<bool>(mark.Value)) return;
            if (index < 0) throw new FormatException("The template used here has no object marked as its content.");
            _content = _content < 0 ? index : throw new FormatException("Another object is marked as the content already.");
        });
    }
}
