/*
 * Checks the comma-separated list of resources, where each row holds a name, an unsigned 32-bit
 * number and a size, and one bad row fails the whole reading.
 */
using System.Text;

namespace Zorpa.Tests;

public sealed class ResourceListTests
{
    [Fact]
    public void A_list_says_what_was_written()
    {
        ResourceInfo[] files = [new("bundles/ui.ja", uint.MaxValue, 5_000_000_000), new("ほし/a b#1.json", 0, 0)];
        Assert.Equal(files, ResourceList.Read(new MemoryStream(ResourceList.Write(files))).Values);
        // A comma in a name would split the row, so writing refuses it.
        Assert.Throws<FormatException>(() => ResourceList.Write([new("a,b", 1, 1)]));
    }

    /// <summary>
    /// 4294967296 is one above the largest uint. Repeated or empty names are refused, as are paths
    /// that are rooted or climb out of their folder.
    /// </summary>
    [Theory]
    [InlineData("a,1")]
    [InlineData("a,1,1\r\na,1,1")]
    [InlineData("a,1,-1")]
    [InlineData("a,4294967296,1")]
    [InlineData("")]
    [InlineData(",1,1")]
    [InlineData("../evil,1,1")]
    [InlineData("a/../../evil,1,1")]
    [InlineData("/evil,1,1")]
    [InlineData(@"..\evil,1,1")]
    [InlineData("C:evil,1,1")]
    public void One_bad_row_spoils_a_list(string rows) =>
        Assert.Throws<FormatException>(() => ResourceList.Read(new MemoryStream(Encoding.UTF8.GetBytes($"good,1,1\r\n{rows}\r\n"))));
}
