namespace Zorpa.Sdk;

public sealed class GraphProfileResponse : GraphPage<GraphProfileResponse>
{
    public GraphProfileResponse() { }

    public GraphProfileResponse(GraphProfileResponse other) => CopyData(other);

    public UserProfileList? userProfiles { get; set; }
}
