using System.Collections;
using PB.Common;
using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>Older games kept uncounted uses in a file. It is read once, told to the server, and forgotten.</summary>
public static partial class CountStorage
{
    private static OrderedDictionary<ItemUseKey, int> OldCounts => Current.OldCounts;

    /// <summary>Somebody signed in. A file that can't be read is tried again the next time.</summary>
    public static void Init(string key)
    {
        OldCounts.Clear();
        var file = new UserFile(key, ".save");
        if (file.Read<KeyValuePair<ItemUseKey, int>[]>() is not { } uses) return;
        file.Delete();
        foreach (var (use, count) in uses) OldCounts.AddOrPlus(use, count);
    }

    public static void ClearOld() => DeductAll(OldCounts);

    /// <summary>One entry a stage, each item once.</summary>
    public static List<PBStageUsedItem> GetItemUseInfosByStageType_Old(PBStageType stageType) =>
    [
        .. from use in OldCounts
           group use by use.Key.StageNum into stage
           let uses = stage.Where(use => use.Key.StageType == stageType)
           where uses.Any()
           select new PBStageUsedItem
           {
               StageNo = stage.Key,
               StageType = stageType,
               UsedItems = { uses.Select(use => new PBUsedItem { ItemId = use.Key.ItemId, Amount = use.Value }) },
           },
    ];

    /// <summary>Tells the server what is left to tell, settles a stage that was left open, and then calls.</summary>
    public static void RequestItemUse(Action callback) => Util.Run(ReportOldUses(callback));

    private static IEnumerator ReportOldUses(Action callback)
    {
        var extra = GetItemUseInfosByStageType_Old(PBStageType.Extra);
        var main = GetItemUseInfosByStageType_Old(PBStageType.Main);
        ClearOld();
        if (extra.Count > 0) yield return Report(extra);
        if (main.Count > 0) yield return Report(main);
        StageManager.LazyGiveup(callback);
    }

    /// <summary>Ends with the answer, whatever it is: nobody should wait at the title for old items.</summary>
    private static Wait Report(List<PBStageUsedItem> uses)
    {
        var isAnswered = false;
        var request = new PBGameItemUseRequest { StageUsedItems = { uses } };
        Server.Request<PBSuccessResponse>(ServerAPI.GAME_ITEM_USE, request, _ => isAnswered = true, _ => isAnswered = true);
        return Wait.Until(() => isAnswered);
    }
}
