using PB.Common;
using PB.Item;

namespace Zorpa;

/// <summary>Asks what is sold during a stage, and for how much.</summary>
[Later("asking")]
public static class InGameItemChecker
{
    /// <summary>The next continue.</summary>
    public static void CheckContinueItem(Action<PBIngameProductInfo>? callback, Action<PBValidationResponse>? failCallback) { }
}
