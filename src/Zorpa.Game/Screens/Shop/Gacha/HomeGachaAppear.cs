using PB.Enum;

namespace Zorpa;

/// <summary>A new visitor is fetched, and introduces itself. Then the player can call one more.</summary>
[Bundleable("Home_GachaAppear")]
public sealed partial class HomeGachaAppear : BaseUI
{
    /// <summary>What the server says of the next one when there is no next one: this one came with a letter.</summary>
    private const int NoNextGrade = -1;

    private int _gachaEventNo;
    private string _billingId = "";
    private string _charId = "";
    private int _nextGrade = NoNextGrade;

    /// <summary>It knew everything already, and this visit added nothing.</summary>
    private bool _isMax;

    private GachaActionType _actionType;

    /// <summary>The last one said that the next will be rare.</summary>
    public static bool RareOneMore { get => Current.IsRareNext; set => Current.IsRareNext = value; }

    /// <summary>Rubies were bought for it.</summary>
    public static bool BuyRuby { get => Current.HasBoughtRuby; set => Current.HasBoughtRuby = value; }

    private static Temptation Current => Host.Current.Service<Temptation>();

    private Character? CurrentCharacter => CharacterManager.GetCharacter(_charId);
    private CharacterData? CurrentCharacterData => MasterData.GetCharacter(_charId);
    private bool IsPremium => CurrentCharacterData is { IsPremium: true };

    /// <summary>The visitor comes for the first time.</summary>
    private bool IsNew => CurrentCharacter is { Level: 1, CurrentAmount: 0 };

    private bool IsRareOneMove => (CharacterGrade)_nextGrade is CharacterGrade.SS or CharacterGrade.SS_PLUS;

    /// <summary>Nobody waits for an answer.</summary>
    public static void SendGachaBrenix(int eventNo, PBBrenixGachaType type) => Server.RequestQuietly<NoResponse>(
        ServerAPI.GACHA_BRENIX, null,
        $"brenixGachaType={(int)type}", $"eventNo={eventNo}", $"gachaNo={EventManager.GetGachaEventMaster(eventNo)?.GachaNo ?? 0}");

    public void SetData(int eventNo, string billingId, string characterId, int nextGrade, bool isMaxLevel)
    {
        UIManager.CloseUI<HomeGacha>();
        (_gachaEventNo, _billingId, _nextGrade) = (eventNo, billingId, nextGrade);
        Fetch(characterId, isMaxLevel);
    }

    /// <summary>For a visitor that came with a letter.</summary>
    public void SetData(string characterId, bool isMaxLevel)
    {
        (_gachaEventNo, _billingId, _nextGrade) = (0, "", NoNextGrade);
        Fetch(characterId, isMaxLevel);
    }

    /// <summary>The player doesn't want to see how it is fetched, nor its egg.</summary>
    public void OnSkip()
    {
        SoundManager.PlayBgm(SoundManager.BGM_GACHA_RESULT);
        Invalidate();
        Invalidate_OneMore();
    }

    public void OnClickOneMore()
    {
        if (IsLocked) return;
        SoundManager.PlayButtonGlobalDefault();
        CharacterManager.GachaCharacter(_gachaEventNo, _billingId, RemoveCharacter);
    }

    public override void OnClickOk() => OnClickClose();

    public override void OnClickClose()
    {
        if (IsLocked) return;
        base.OnClickClose();
        // Where a finger taps twice, there is a price next.
        UIManager.HomeButtonClicked();
        // One that came with a letter needs no saucer that flies these days.
        if (EventManager.ExistGachaEvent) UIManager.ShowUI<HomeGacha>();
        else HomeGacha.GoBackToTown();
        if (IsRareOneMove) SendGachaBrenix(_gachaEventNo, PBBrenixGachaType.NotPurchase);
    }

    protected override void OnInit() => _oneMoveBtn.Clicked += OnClickOneMore;

    /// <summary>However it closes, the town hears of fingers again.</summary>
    protected override void OnClose()
    {
        RemoveCharacter();
        Home.EnableGlobalAction = true;
    }

    /// <summary>Back from the shop, it still stands there.</summary>
    protected override void OnPopUI()
    {
        PlayAnimation(MAIN_ANIM_NAME, 1);
        PlaceCharacter()?.PlayAnimationLoop(waitsForCurrent: false);
    }

    private void Fetch(string characterId, bool isMaxLevel)
    {
        RareOneMore = BuyRuby = false;
        (_charId, _isMax) = (characterId, isMaxLevel);
        _actionType = ChoiceActionType();
        PlayAction();
    }

    private GachaActionType ChoiceActionType() => CurrentCharacterData switch
    {
        { IsPremium: true } => RandomHelper.GetRandomOneOfThem(
            GachaActionType.PremiumBeginning, GachaActionType.PremiumChange, GachaActionType.PremiumEgg),
        { IsEggPremium: true } => GachaActionType.NormalGold,
        _ => GachaActionType.NormalSilver,
    };

    private void PlayAction() => UIManager.ShowUI<HomeGachaAction>()?.SetData(_actionType, PlayGet);

    private void PlayGet()
    {
        SoundManager.PlayBgm(SoundManager.BGM_GACHA_RESULT);
        UIManager.ShowUI<HomeGachaGet>()?.Get(_actionType, () =>
        {
            Invalidate();
            Invalidate_OneMore();
        });
    }

    private sealed class Temptation
    {
        public bool IsRareNext { get; set; }
        public bool HasBoughtRuby { get; set; }
    }
}
