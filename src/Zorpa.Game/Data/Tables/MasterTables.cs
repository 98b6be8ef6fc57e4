/*
 * Owns one instance of each table, which MasterData reaches through the host's services. Questions
 * go to a table by its property, while loading, validating and the check that all is loaded walk
 * through All. A new table therefore needs both a property and an entry in All: without the entry
 * it would never be read by MasterData.Initialize, and AllDataLoaded wouldn't wait for it.
 */
namespace Zorpa;

/// <summary>The tables of one running game.</summary>
internal sealed class MasterTables
{
    /// <summary>
    /// The initializers run once per MasterTables, so a property returns the same table each time
    /// and rows loaded through All are seen here too.
    /// </summary>
    public CharacterMasterData Character { get; } = new();
    public CharacterActionMasterData CharacterAction { get; } = new();
    public CharacterLevelMasterData CharacterLevel { get; } = new();
    public GachaMasterData Gacha { get; } = new();
    public GachaMaxItemMasterData GachaMaxItem { get; } = new();
    public MissionDecoMasterData MissionDeco { get; } = new();
    public MissionDecoTouchMasterData MissionDecoTouch { get; } = new();
    public MissionDecoResultMasterData MissionDecoResult { get; } = new();
    public MissionCharacterMasterData MissionCharacter { get; } = new();
    /// <summary>
    /// Which conversations were already used is kept by CharacterManager, not in this table, so
    /// reading the table again doesn't by itself start a new round.
    /// </summary>
    public MissionCharacterSpeechMasterData MissionCharacterSpeech { get; } = new();
    public MissionStoryMasterData MissionStory { get; } = new();
    public MissionStorySpeechMasterData MissionStorySpeech { get; } = new();
    public MissionLevelMasterData MissionLevel { get; } = new();
    public PhotoListMasterData PhotoList { get; } = new();
    public PhotoSetMasterData PhotoSet { get; } = new();
    public PhotoHintMasterData PhotoHint { get; } = new();
    /// <summary>
    /// Decorations point to spots, spots to zones and spot types, and zones to towns. ValidateTable
    /// loads every table before it checks these links, so the checks don't depend on the order in
    /// All.
    /// </summary>
    public TownMasterData Town { get; } = new();
    public ZoneMasterData Zone { get; } = new();
    public SpotMasterData Spot { get; } = new();
    public SpotTypeMasterData SpotType { get; } = new();
    public DecoMasterData Deco { get; } = new();
    public ItemMasterData Item { get; } = new();
    public ItemLinkMasterData ItemLink { get; } = new();
    public ShopMasterData Shop { get; } = new();
    /// <summary>
    /// Its items are checked against Item, so a package can't be validated by itself.
    /// </summary>
    public PackageMasterData Package { get; } = new();
    public StageSlotMasterData StageSlotData { get; } = new();
    public EpisodeMasterData EpisodeData { get; } = new();
    public ContinueItemMasterData Continue { get; } = new();
    public ClearBonusCoinMasterData ClearBonusCoin { get; } = new();
    public ClearBonusDifficultyMasterData ClearBonusDifficulty { get; } = new();
    public ExtraStageRewardMasterData ExtraStageReward { get; } = new();
    public MarketMasterData MarketData { get; } = new();
    public TutorialMasterData TutorialData { get; } = new();
    /// <summary>
    /// InitializeLoading reads this one ahead of the rest. It is in All as well, so Initialize
    /// calls it again, and AllDataLoaded waits for it too.
    /// </summary>
    public LoadingMasterData LoadingData { get; } = new();

    /// <summary>In the order in which they load.</summary>
    public IReadOnlyList<IMasterData> All => field ??=
    [
        Character, CharacterAction, CharacterLevel, Gacha, GachaMaxItem, MissionDeco, MissionDecoTouch,
        MissionDecoResult, MissionCharacter, MissionCharacterSpeech, MissionStory, MissionStorySpeech, MissionLevel,
        PhotoList, PhotoSet, PhotoHint, Town, Zone, Spot, SpotType, Deco, Item, ItemLink, Shop, Package,
        StageSlotData, EpisodeData, Continue, ClearBonusCoin, ClearBonusDifficulty, ExtraStageReward, MarketData,
        TutorialData, LoadingData,
    ];
}
