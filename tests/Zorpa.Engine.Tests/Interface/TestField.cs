/*
 * Builds an InputField whose words, selection, underline and caret share one line inside a window,
 * for tests that type into it.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

/// <summary>An input field with all its parts, to type into.</summary>
internal static class TestField
{
    public static InputField New(SceneObject canvas)
    {
        var thing = NewArea("field", canvas).Object;
        // The field must not come to life before its parts are assigned, so the object is
        // activated only after the last one.
        thing.IsActive = false;
        var field = thing.Add<InputField>();
        field.Line = NewArea("line", NewArea("window", thing).Object);
        field.Words = NewArea("words", field.Line.Object).Object.Add<Text>();
        field.Selection = NewArea("selection", field.Line.Object);
        field.Underline = NewArea("underline", field.Line.Object);
        field.Caret = NewArea("caret", field.Line.Object);
        thing.IsActive = true;
        return field;
    }

    private static Area NewArea(string name, SceneObject parent)
    {
        var area = new SceneObject(name, parent).Add<Area>();
        area.SizeDelta = new Vector2(200, 60);
        return area;
    }
}
