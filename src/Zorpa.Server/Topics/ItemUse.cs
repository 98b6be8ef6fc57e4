using PB.Common;
using PB.Stage;

namespace Zorpa.Backend;

/// <summary>Items that were used before anybody told the server.</summary>
internal static class ItemUse
{
    public static PBSuccessResponse Report(Player player, Ask ask)
    {
        foreach (var stage in ask.Read<PBGameItemUseRequest>().StageUsedItems) player.Use(stage.UsedItems);
        return new PBSuccessResponse { Success = true };
    }
}
