namespace Zorpa.Sdk;

public sealed class GraphKeyResponse : GraphPage<GraphKeyResponse>
{
    public GraphKeyResponse() { }

    public GraphKeyResponse(GraphKeyResponse other) => CopyData(other);

    public StringList? userKeys { get; set; }

    internal static GraphKeyResponse Of(GraphProfileResponse page) => new()
    {
        offset = page.offset,
        limit = page.limit,
        count = page.count,
        total = page.total,
        userKeys = [.. page.userProfiles!.Select(profile => profile.getUserKey())],
    };
}
