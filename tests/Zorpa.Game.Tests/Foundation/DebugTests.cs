/*
 * Checks that only errors are logged, led by the calling type and method, with lists in braces and
 * a lone null ignored.
 */
namespace Zorpa.Tests;

public sealed class DebugTests : GameTest
{
    [Fact]
    public void Errors_begin_with_who_reports_them()
    {
        Debug.Log("unheard");
        Debug.LogError("abc", null, 5, new[] { 1, 2 });
        Debug.LogError(null);
        Assert.Equal(
            $"[{typeof(DebugTests)}::{nameof(Errors_begin_with_who_reports_them)}], abc, null, 5, <color=yellow>{{1, 2, }}</color>",
            Assert.Single(Logged));
    }
}
