/*
 * Reads the game's tables through the given content function and keeps them in memory. A property
 * calls Read on first use and stores the list in its own backing field, so later uses cost
 * nothing, and changed content shows only in a new Tables object. The ??= takes no lock; Exchange,
 * which passes the tables to each Player, answers requests one at a time.
 */
namespace Zorpa.Backend;

/// <summary>The tables that the game reads, too. Each is read when first needed.</summary>
internal sealed class Tables(Func<string, string?> content)
{
    /// <summary>
    /// The path is written here in mixed case; Read turns it into nonassetbundles/item/item before
    /// asking for the content.
    /// </summary>
    public IReadOnlyList<ItemToken> Items => field ??= Read<ItemToken>("Item/item");
    public IReadOnlyList<PackageToken> Packages => field ??= Read<PackageToken>("Item/package_item");
    /// <summary>
    /// Products.FindInStore searches these rows by product_aos and accepts only those sold for
    /// cash.
    /// </summary>
    public IReadOnlyList<ShopToken> Shop => field ??= Read<ShopToken>("Item/shop");
    public IReadOnlyList<MarketToken> Prices => field ??= Read<MarketToken>("Item/market");
    public IReadOnlyList<StageSlotToken> Slots => field ??= Read<StageSlotToken>("Stage/stage_slot");
    public IReadOnlyList<ContinueItemToken> Continues => field ??= Read<ContinueItemToken>("Stage/continue_item");
    public IReadOnlyList<EpisodeToken> Episodes => field ??= Read<EpisodeToken>("Stage/stage_group");
    public IReadOnlyList<ExtraStageRewardToken> GaugeRewards => field ??= Read<ExtraStageRewardToken>("Stage/extra_stage_reward");
    public IReadOnlyList<ClearBonusCoinToken> BubbleCoins => field ??= Read<ClearBonusCoinToken>("Stage/clear_bonus_bubble");
    public IReadOnlyList<ClearBonusDifficultyToken> ClearBonuses =>
        field ??= Read<ClearBonusDifficultyToken>("Stage/clear_bonus_stage");

    public IReadOnlyList<SpotToken> Spots => field ??= Read<SpotToken>("Home/home_spot");
    public IReadOnlyList<DecoToken> Decos => field ??= Read<DecoToken>("Home/home_deco");
    public IReadOnlyList<CharacterToken> Characters => field ??= Read<CharacterToken>("Character/char_list");
    public IReadOnlyList<CharacterLevelToken> CharacterLevels => field ??= Read<CharacterLevelToken>("Character/char_level");
    public IReadOnlyList<GachaToken> Gachas => field ??= Read<GachaToken>("Character/gacha");
    public IReadOnlyList<GachaMaxItemToken> GachaPresents => field ??= Read<GachaMaxItemToken>("Character/gacha_max_item");
    public IReadOnlyList<PhotoListToken> Photos => field ??= Read<PhotoListToken>("Photo/photo_list");
    public IReadOnlyList<PhotoSetToken> PhotoSets => field ??= Read<PhotoSetToken>("Photo/photo_set");
    public IReadOnlyList<MissionDecoToken> DecoMissions => field ??= Read<MissionDecoToken>("Character/mission_deco");
    public IReadOnlyList<MissionCharacterToken> CharacterMissions => field ??= Read<MissionCharacterToken>("Character/mission_char");
    public IReadOnlyList<MissionStoryToken> StoryMissions => field ??= Read<MissionStoryToken>("Character/mission_story");
    public IReadOnlyList<TutorialToken> Lessons => field ??= Read<TutorialToken>("Tutorial/tutorial");
    public IReadOnlyList<MissionLevelToken> HeartLevels => field ??= Read<MissionLevelToken>("Character/mission_level");

    private List<T> Read<T>(string path) where T : BaseToken
    {
        var rows = new List<T>();
        TableReader.Read<T>(path, content($"nonassetbundles/{path}".ToLowerInvariant()), rows.Add);
        // Reached only when reading went through. After an exception the property's field is still
        // null, so the next use tries again.
        return rows;
    }
}
