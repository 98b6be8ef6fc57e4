using PB.Character;
using PB.Event;

namespace Zorpa;

// Whom the saucer can bring.
public static partial class EventManager
{
    /// <summary>There are visitors to be called.</summary>
    public static bool ExistGachaEvent => EventInfo?.GachaEvent?.Event is { Count: > 0 };

    /// <summary>Some visitors to be called are special.</summary>
    public static bool IsGachaEventIng => EventInfo?.GachaEvent?.ShowsBadge() ?? false;

    /// <summary>The gachas in their order.</summary>
    public static List<PBGachaEventMaster> GetGachaEvent() => [.. EventInfo?.GachaEvent?.InOrder() ?? []];

    public static PBGachaEventMaster? GetGachaEventMaster(int eventNo) => EventInfo?.GachaEvent?.Event.Master(eventNo);

    /// <summary>Everybody whom a gacha can bring, with their weights. Empty for one that doesn't run.</summary>
    public static List<GachaContentData> GetGachaContent(int gachaNo) =>
        EventInfo?.GachaEvent?.Gacha(gachaNo) is { } gacha ? EventInfo.GachaContent?.Odds(gacha) ?? [] : [];

    /// <summary>In the player's language. Empty when it has none.</summary>
    public static string GetGachaImageUrl(PBGachaEventMaster gacha) => gacha.EventMaster?.ImageUrl(Setting.Language) ?? "";

    /// <summary>The screen is to open with its pictures.</summary>
    public static void InitializeGacha() => EventPictures.Gacha.Renew(GetGachaEvent().Select(GetGachaImageUrl));

    /// <summary>A visitor came with a letter.</summary>
    public static void OnGachaFromMessageBox(string characterId)
    {
        var wasMaxLevel = CharacterManager.ObtainCharacter(characterId);
        UIManager.PushState();
        UIManager.ShowUI<HomeGachaAppear>()?.SetData(characterId, wasMaxLevel);
    }
}
