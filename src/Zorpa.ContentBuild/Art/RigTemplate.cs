using System.Globalization;
using System.Numerics;
using System.Text;
using System.Xml.Linq;

namespace Zorpa.ContentBuild;

/// <summary>Writes a rig as a template: an object for each part at its joint, named like its group, in the drawn order.</summary>
internal static class RigTemplate
{
    private const float ReferencePixelsPerUnit = 100;

    /// <param name="name">Of the rig, with its bundle.</param>
    /// <param name="origin">The point that stands where the copy is put.</param>
    /// <param name="joints">Where each part turns, in reference pixels from the lower left corner of the sheet.</param>
    public static byte[] Write(
        string name, IEnumerable<DrawingPart> parts, Vector2 origin, Dictionary<DrawingPart, Vector2> joints)
    {
        var template = new XElement("template", new XAttribute("name", Path.GetFileName(name)));
        var objects = new Dictionary<string, (XElement Element, Vector2 Joint)> { [""] = (template, origin) };
        foreach (var part in parts)
        {
            var (parent, from) = objects[part.Parent];
            var place = (joints[part] - from) / ReferencePixelsPerUnit;
            var element = new XElement("object", new XAttribute("name", part.Name),
                new XAttribute("position", string.Create(CultureInfo.InvariantCulture, $"{place.X:0.####},{place.Y:0.####}")));
            if (part.IsHidden) element.SetAttributeValue("active", "false");
            if (!part.IsEmpty) element.Add(new XElement("Image", new XAttribute("sprite", $"{name}/{part.Name}")));
            parent.Add(element);
            objects[part.Name] = (element, joints[part]);
        }
        return Encoding.UTF8.GetBytes(template.ToString());
    }
}
