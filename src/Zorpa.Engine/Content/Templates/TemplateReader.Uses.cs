/*
 * Copies used templates into this plan and handles offers, the names under which a template lets
 * its users set inner values. Use appends the shifted pieces at once but only remembers the
 * element; FillOffers applies the offered attributes once all objects are read. AddOffer records
 * this template's own offers, whose targets TargetsOf finds by path. Offers count pieces from the
 * start of their own template, so thing.Index is added wherever one is applied or passed on.
 */
using System.Xml.Linq;

namespace Zorpa.Engine;

// Templates within templates: the pieces of the used one become pieces of this plan, changed by what it offers.
internal sealed partial class TemplateReader
{
    private readonly List<(XElement Element, WrittenObject Object)> _uses = [];
    private readonly Dictionary<string, List<Offer>> _offers = [];

    private WrittenObject Use(XElement element, int into)
    {
        var template = (ObjectTemplate)FindAsset(typeof(ObjectTemplate), element.Need("template").Value);
        var index = Pieces.Count;
        // With 5 pieces so far, the template's pieces 0 to 3 become 5 to 8, and a component owned
        // by its object 1 now belongs to 6. Shift gives parts new Values, so later changes don't
        // reach the template's own plan.
        Pieces.AddRange(template.Plan.Pieces.Select(piece => piece.Shift(index)));
        // A template's first piece is its topmost object, whose parent of -1 Shift leaves alone.
        Pieces[index] = (ObjectPiece)Pieces[index] with { Parent = into };
        foreach (var attribute in element.Attributes())
            if (ObjectAttributes.Has(attribute.Name.LocalName))
                Try(attribute, () => SetObject(index, attribute.Name.LocalName, attribute.Value));

        var thing = new WrittenObject(((ObjectPiece)Pieces[index]).Name, index, template);
        _uses.Add((element, thing));
        return thing;
    }

    private void FillOffers(XElement element, WrittenObject thing)
    {
        var offers = thing.Template!.Offers;
        foreach (var attribute in element.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (name is "template" or "content" || ObjectAttributes.Has(name)) continue;
            Try(attribute, () =>
            {
                if (!offers.TryGetValue(name, out var targets)) throw NotOffered(name, thing);
                // One attribute can set several members; the text is read anew for each, by that
                // member's type.
                foreach (var target in targets) Change(target.Piece + thing.Index, target.Member, attribute);
            });
        }
    }

    private void Change(int index, string member, XAttribute attribute)
    {
        if (Pieces[index] is PartPiece part) Change(part, member, attribute);
        else SetObject(index, member, attribute.Value);
    }

    private void AddOffer(XElement element)
    {
        var name = element.Need("name").Value;
        if (ObjectAttributes.Has(name) || name is "template" or "content")
            throw new FormatException($"Every use can set \"{name}\" already; give the offer another name.");
        // Several offers of one name add up, also to those taken over by Inherit.
        if (!_offers.TryGetValue(name, out var targets)) _offers.Add(name, targets = []);
        targets.AddRange(TargetsOf(element.Need("sets").Value));
    }

    /// <summary>A member of a component, an attribute of an object, or what a used template offers itself.</summary>
    private IEnumerable<Offer> TargetsOf(string sets)
    {
        // "Label/Text.text" splits into the path Label/Text and the member text; the component or
        // object Text is then sought at Label. A text that starts with its only dot is refused.
        if (sets.LastIndexOf('.') is not (> 0 and var dot))
            throw TextValue.Wrong(sets, "the way to a member, as in Label/Text.text");
        var (path, member) = (sets[..dot], sets[(dot + 1)..]);
        var slash = path.LastIndexOf('/');
        var (above, last) = (_root.At(slash < 0 ? "." : path[..slash]), path[(slash + 1)..]);

        // Components come before objects, so a component hides a child object of the same name.
        foreach (var component in ComponentsOf(above))
            if (TypeOf(component).Name == last)
                return [new Offer(component, MemberNamed(member, (PartPiece)Pieces[component]).Name)];
        var thing = above.At(last);
        if (ObjectAttributes.Has(member)) return [new Offer(thing.Index, member)];
        return thing.Template?.Offers.GetValueOrDefault(member)?.Select(offer => offer with { Piece = offer.Piece + thing.Index })
            ?? throw NotOffered(member, thing);
    }

    private static FormatException NotOffered(string name, WrittenObject thing)
    {
        var offered = ObjectAttributes.Names.Concat(thing.Template?.Offers.Keys ?? []);
        return new FormatException($"{thing.Name} offers no \"{name}\"; {Nearest.Hint(name, offered)}");
    }
}
