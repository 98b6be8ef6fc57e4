/*
 * Turns elements into PartPieces in two passes. ReadAsWritten runs as soon as a part is added and
 * goes down into its child elements, which become further parts, references to earlier ones, or
 * lists. FillParts runs later, from Finish, and reads the attributes, then checks that required
 * members have values. Both passes store values through Fill, which takes one value per member and
 * notes where it was written, so that Finish can point there when a member refuses it.
 */
using System.Xml.Linq;

namespace Zorpa.Engine;

// Parts: components and everything written inside them.
internal abstract partial class PlanReader
{
    private readonly Dictionary<string, int> _named = [];
    private readonly List<(XElement Element, PartPiece Part)> _written = [];
    /// <summary>
    /// PartPiece is a record, but each has its own Values dictionary, which compares by reference.
    /// Two parts of one type on one object are therefore different keys, and filling a part doesn't
    /// change its hash.
    /// </summary>
    private readonly Dictionary<(PartPiece, AuthoredMember), XObject> _places = [];

    /// <summary>Sets what a used template has set already.</summary>
    protected void Change(PartPiece part, string name, XAttribute attribute)
    {
        var member = MemberNamed(name, part);
        // Fill refuses a member that has a value, so the one from the used template has to go
        // first.
        part.Values.Remove(member);
        Fill(part, member, ReadValue(member.Type, attribute.Value), attribute);
    }

    protected Type FindType(XElement element, string kind, Func<Type, bool> fits) =>
        _types.Find(element.Name.LocalName, fits)
        ?? throw new FormatException($"<{element.Name}> is no {kind}; {Nearest.Hint(element.Name.LocalName, _types.Names(fits))}");

    protected Type TypeOf(int part) => ((PartPiece)Pieces[part]).Type.Type;

    protected int AddPart(XElement element, Type type, int owner = -1)
    {
        // Taken before the children are read, because they append parts of their own: with 4
        // pieces so far this part becomes 4 and the first new one inside it 5.
        var index = Pieces.Count;
        Pieces.Add(new PartPiece(AuthoredType.Of(type), owner));
        ReadAsWritten(element, index);
        return index;
    }

    /// <summary>One of a derived class takes its place, with all that it doesn't say otherwise.</summary>
    protected void DerivePart(int index, XElement element, Type type)
    {
        var basis = (PartPiece)Pieces[index];
        var part = new PartPiece(AuthoredType.Of(type), basis.Owner);
        // Members that the element sets by attribute are left empty, or FillParts would find them
        // given twice. Each member is looked up anew by name, since the new part has its own
        // AuthoredType.
        foreach (var (member, value) in basis.Values)
            if (element.Attribute(member.Name) is null) part.Values.Add(MemberNamed(member.Name, part), value);
        Pieces[index] = part;
        ReadAsWritten(element, index);
    }

    protected static AuthoredMember MemberNamed(string name, PartPiece part) =>
        part.Type.Members.GetValueOrDefault(name)
        ?? throw new FormatException($"{part.Type.Type.Name} has no \"{name}\"; {Nearest.Hint(name, part.Type.Members.Keys)}");

    /// <summary>Attributes with a meaning for the reader, which the part itself need not know.</summary>
    protected virtual bool IsOwnAttribute(XAttribute attribute) => attribute.Name == "id";

    /// <summary>Paths can point forward, so attributes are read when all elements are known.</summary>
    private void FillParts()
    {
        foreach (var (element, part) in _written)
        {
            foreach (var attribute in element.Attributes()) Try(attribute, () => ReadAttribute(part, attribute));
            Try(element, () => CheckComplete(part));
        }
    }

    private void ReadAttribute(PartPiece part, XAttribute attribute)
    {
        var name = attribute.Name.LocalName;
        // A class may have a member called id itself; then the attribute serves both as the part's
        // id and as that member's value.
        if (IsOwnAttribute(attribute) && !part.Type.Members.ContainsKey(name)) return;
        var member = MemberNamed(name, part);
        Fill(part, member, ReadValue(member.Type, attribute.Value), attribute);
    }

    private void Fill(PartPiece part, AuthoredMember member, PlannedValue value, XObject place)
    {
        if (!part.Values.TryAdd(member, value)) throw new FormatException($"{member.Name} is given twice.");
        _places[(part, member)] = place;
    }

    private void ReadAsWritten(XElement element, int index)
    {
        var part = (PartPiece)Pieces[index];
        _written.Add((element, part));
        // The id is known before the children are read, so a part inside can refer to the one
        // around it. Of two equal ids the first keeps the name.
        if (element.Attribute("id") is { } id && !_named.TryAdd(id.Value, index))
            Try(id, () => throw new FormatException($"Another part has the id \"{id.Value}\" already."));
        foreach (var child in element.Elements()) Try(child, () => ReadInside(part, child));
    }

    private static void CheckComplete(PartPiece part)
    {
        var missing = part.Type.Members.Values.Where(member => member.IsRequired && !part.Values.ContainsKey(member));
        var names = string.Join(", ", missing.Select(member => $"{member.Name} ({member.Type.Name})"));
        if (names != "") throw new FormatException($"{part.Type.Type.Name} needs {names}.");
    }

    /// <summary>A named list, or a part for the first member that takes it and is still empty.</summary>
    private void ReadInside(PartPiece part, XElement element)
    {
        if (element.Name == "list")
        {
            ReadList(part, element);
            return;
        }
        // Attributes are not read yet, so only values from earlier elements, or taken over by
        // DerivePart, make a member count as filled. With two members of a fitting type, the first
        // child goes to the first and the second child to the second.
        var index = ReadPart(element, type => MemberFor(type, part) is not null);
        Fill(part, MemberFor(TypeOf(index), part)!, new PlannedValue.Made(index), element);
    }

    private void ReadList(PartPiece part, XElement element)
    {
        var member = MemberNamed(element.Need("of").Value, part);
        var itemType = PlannedList.ItemOf(member.Type) ?? throw new FormatException($"{member.Name} is no list.");
        var items = new List<PlannedValue>();
        foreach (var child in element.Elements()) Try(child, () => items.Add(new PlannedValue.Made(ReadItem(child, itemType))));
        // A list without children is still a value, so it satisfies a required member.
        Fill(part, member, new PlannedList(member.Type, [.. items]), element);
    }

    /// <summary>A list of entries takes the thing that an entry is about, too: the entry around it is made here.</summary>
    private int ReadItem(XElement element, Type itemType)
    {
        // Only a candidate: it joins Pieces below if the element turns out to be no item itself.
        // In a list of Drop with a member of type Item, a written Item gets a new Drop around it.
        var entry = ContentTypes.CanBeMade(itemType) ? new PartPiece(AuthoredType.Of(itemType), Owner: -1) : null;
        var index = ReadPart(element, type =>
            itemType.IsAssignableFrom(type) || entry is not null && MemberFor(type, entry) is not null);
        if (itemType.IsAssignableFrom(TypeOf(index))) return index;
        Fill(entry!, MemberFor(TypeOf(index), entry!)!, new PlannedValue.Made(index), element);
        // The entry has no element of its own and never gets into _written, so FillParts wouldn't
        // check it.
        CheckComplete(entry!);
        Pieces.Add(entry!);
        return Pieces.Count - 1;
    }

    /// <summary>A part written here, or one that stands further up and is shared.</summary>
    private int ReadPart(XElement element, Func<Type, bool> fits)
    {
        if (element.Name != "part")
        {
            // Scene things are not written inside a part; ReadValue reaches them by a path in an
            // attribute.
            var type = FindType(element, "part that fits here", type => fits(type) && !type.IsAssignableTo(typeof(EngineObject)));
            return AddPart(element, type);
        }
        var id = element.Need("ref").Value;
        if (!_named.TryGetValue(id, out var index))
            throw new FormatException($"No part above has the id \"{id}\"; {Nearest.Hint(id, _named.Keys)}");
        if (!fits(TypeOf(index))) throw new FormatException($"\"{id}\" is a {TypeOf(index).Name}, which doesn't fit here.");
        return index;
    }

    private static AuthoredMember? MemberFor(Type type, PartPiece part) =>
        part.Type.Members.Values.FirstOrDefault(member => member.Type.IsAssignableFrom(type) && !part.Values.ContainsKey(member));
}
