using System.Reflection;

namespace Zorpa.Tests;

public sealed class ContentTests
{
    [Fact]
    public void All_content_can_be_read()
    {
        using var host = new Host(new HostSettings { Assemblies = [Assembly.Load("Zorpa.Game")] });
        Assert.True(host.Assets.Find<Sprite>("interface/panel") is not null, "The content isn't there; build this project again.");
        Assert.Equal("", string.Join('\n', ContentCheck.Run(host).Select(mistake => mistake.Message)));
    }
}
