using Zorpa;

namespace PB.Resource;

public sealed partial class PBResourceRdeploy : Message
{
    /// <summary>The two values of <see cref="ResourceType"/>.</summary>
    public const string AssetBundles = "ASSET_BUNDLES", NonAssetBundles = "NON_ASSET_BUNDLES";
}
