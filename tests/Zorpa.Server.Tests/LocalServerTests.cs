using System.Net;

namespace Zorpa.Backend.Tests;

public sealed class LocalServerTests
{
    [Fact]
    public async Task It_answers_this_machine_until_the_program_ends()
    {
        using var client = new HttpClient();
        Uri address;
        await using (var server = new LocalServer())
        {
            server.Start();
            address = await server.Address;
            Assert.True(IPAddress.IsLoopback(IPAddress.Parse(address.Host)));
            Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync(new Uri(address, "nothing"))).StatusCode);
        }
        await Assert.ThrowsAsync<HttpRequestException>(() => client.GetAsync(address));
    }
}
