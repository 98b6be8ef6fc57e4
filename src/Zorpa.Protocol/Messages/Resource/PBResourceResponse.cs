using Zorpa;

namespace PB.Resource;

public sealed partial class PBResourceResponse : Message
{
    /// <summary>The first set of a type, if the server has one.</summary>
    public PBResourceRdeploy? Find(string resourceType) => Resources.FirstOrDefault(set => set.ResourceType == resourceType);
}
