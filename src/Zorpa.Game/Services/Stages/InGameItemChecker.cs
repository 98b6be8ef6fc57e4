using PB.Common;
using PB.Item;

namespace Zorpa;

/// <summary>Asks the server what is sold during a stage, and for how much.</summary>
public static class InGameItemChecker
{
    /// <summary>The item of a slot.</summary>
    public static void CheckInGameItem(int slot, Action<PBIngameProductInfo>? callback, Action<PBValidationResponse>? failCallback) =>
        Ask(ServerAPI.INGAME_ITEM_INFO, $"slot={slot}", callback, failCallback);

    /// <summary>The next continue.</summary>
    public static void CheckContinueItem(Action<PBIngameProductInfo>? callback, Action<PBValidationResponse>? failCallback) =>
        Ask(ServerAPI.CONTINUE_ITEM_INFO, $"failCount={StageManager.GetContinueCount()}", callback, failCallback);

    private static void Ask(
        CipherString path, Query query, Action<PBIngameProductInfo>? callback, Action<PBValidationResponse>? failCallback) =>
        Server.Request(path, callback, failCallback, query);
}
