/*
 * Checks that mistakes in content are reported with file, line and a hint at what to write
 * instead. The first two tests write a broken template with ContentTests, load it and inspect the
 * ContentException; the last one has ContentCheck go through all content and collect the errors.
 * Press, LongPress, Looks and ScreenPart, which the snippets use, are components and values
 * declared with the template tests in this namespace.
 */
namespace Zorpa.Engine.Tests;

public sealed class BrokenContentTests : ContentTests
{
    private const string Slot = """
        <template name="Slot" bundle="kit"><offer name="count" sets="Count/Text.text"/><object name="Count"><Text/></object></template>
        """;

    /// <summary>The line is that of the snippet, which stands inside a template.</summary>
    [Theory]
    [InlineData("<objekt name='A'/>", "write object, use, or the name of a component")]
    [InlineData("<object/>", "needs name")]
    [InlineData("<object name='A' positon='1,2'/>", "did you mean \"position\"?")]
    [InlineData("<object name='A' rect='centre 0,0 10,10'/>", "did you mean \"center\"?")]
    [InlineData("<object name='A' rect='stretchx/left 0 0 10'/>", "there is bottom, center, top")]
    [InlineData("<object name='A'>B</object>", "values are written as attributes")]
    [InlineData("<object name='A' rect='center 0,0'/>", "as in center 0,0 560,720")]
    [InlineData("<object name='A' rect='stretch' position='1,2'/>", "leave the position out")]
    [InlineData("<Txet/>", "did you mean \"Text\"?")]
    [InlineData("<Text color='#FFFFFF'/>", "Text has no \"color\"")]
    [InlineData("<Text size='large'/>", "\"large\" is no number")]
    [InlineData("<Text order='1.5'/>", "\"1.5\" is no whole number")]
    [InlineData("<Text tint='red'/>", "#RRGGBB")]
    [InlineData("<Shape fill=''/>", "as in #8FDDFF #E6F9FF")]
    [InlineData("<Shape outline='1,2'/>", "has no three corners")]
    [InlineData("<Particles burst='9..2'/>", "the smaller number first")]
    [InlineData("<ScreenPart/>", "ScreenPart needs resume (Press)")]
    [InlineData("<ScreenPart resume='Known' looks='Fanzy'/>", "did you mean \"Fancy\"?")]
    [InlineData("<ScreenPart resume='Known' above='Shpae'/>", "did you mean \"Shape\"?")]
    [InlineData("<ScreenPart resume='Konwn'/>", "did you mean \"Known\"?")]
    [InlineData("<ScreenPart resume='Twin'/>", "several objects named \"Twin\"")]
    [InlineData("<ScreenPart resume='.'/>", "\".\" has no Press")]
    [InlineData("<ScreenPart resume='Slot/Count'/>", "Slot has no \"Count\"")]
    [InlineData("<Press depth='-1'/>", "Nothing can be pressed less than not at all")]
    [InlineData("<Image sprite='interface/panel'/>", "There is no Sprite named \"interface/panel\"")]
    [InlineData("<use template='Slott'/>", "did you mean \"slot\"?")]
    [InlineData("<use template='Slot' cuont='3'/>", "did you mean \"count\"?")]
    [InlineData("<use template='Slot'><object name='A'/></use>", "Slot has no object marked content")]
    [InlineData("<use template='Broken'/>", "ui/broken would contain itself")]
    public void A_mistake_is_told_with_its_place_and_the_way_out(string snippet, string message)
    {
        Write(Slot, $"""
            <template name="Broken">
              <object name="Known"><Press/></object>
              <object name="Twin"/><object name="Twin"/>
              <use template="Slot"/>
              {snippet}
            </template>
            """);
        var error = Assert.Throws<ContentException>(() => Template("ui/broken"));
        Assert.Contains(message, error.Problem);
        Assert.Equal(("Broken.xml", 5), (error.File, error.Line));
    }

    /// <summary>
    /// Slto is close enough to an existing name for a hint. Copy does exist, but building on itself
    /// would have no end, so it is refused with the line of its own outermost element.
    /// </summary>
    [Theory]
    [InlineData("Slto", "did you mean \"slot\"?")]
    [InlineData("Copy", "kit/copy would contain itself")]
    public void A_template_is_like_another_one_that_exists(string like, string message)
    {
        Write(Slot, $"<template name='Copy' bundle='kit' like='{like}'/>");
        var error = Assert.Throws<ContentException>(() => Template("kit/copy"));
        Assert.Contains(message, error.Problem);
        Assert.Equal(("Copy.xml", 1), (error.File, error.Line));
    }

    [Fact]
    public void One_check_tells_all_mistakes_of_all_files_once()
    {
        Write(Slot.Replace("Count/Text", "Cuont/Text"),
            """
            <template name="A">
              <Text size="x"/>
              <object name="B">
                <Text order="y"/>
              </object>
              <use template="Slot"/>
            </template>
            """,
            "<Mood name='Wild' bundle='moods' level='high'/>",
            "<template name='Whole'><Text/></template>");
        Assert.Equal(
            ["A.xml(2)", "A.xml(4)", "Slot.xml(1)", "Wild.xml(1)"],
            ContentCheck.Run(Host).Select(error => $"{error.File}({error.Line})"));
    }
}
