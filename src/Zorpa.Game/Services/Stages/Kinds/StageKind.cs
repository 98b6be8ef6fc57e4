using PB.Enum;
using PB.Stage;
using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>
/// What one kind of stage does in another way than the next. This is how most of them do it; what is special about a kind
/// stands in its own file.
/// </summary>
public abstract class StageKind
{
    private static readonly Dictionary<PBStageType, StageKind> Kinds = new()
    {
        [PBStageType.Main] = new MainStage(),
        [PBStageType.Extra] = new ChallengeStage(),
        [PBStageType.Gostop] = new LadderStage(),
        [PBStageType.Limit] = new LimitedStage(),
    };

    /// <summary>What the attribution service hears when one begins. Null for nothing.</summary>
    public virtual AdjustService.Events? BeginEvent => null;

    /// <summary>A template of the folder ingamebg.</summary>
    public virtual string Background => "IngameBg1";

    /// <summary>The bar above the board and the result are dark.</summary>
    public virtual bool IsAtNight => false;

    /// <summary>Null leaves the cells as they are.</summary>
    public virtual Colour? CellColour => null;

    /// <summary>Of the clouds above such cells, which stay light.</summary>
    public virtual Colour CloudColour => Colour.White;

    /// <summary>The best that was ever reached is shown before the first shot.</summary>
    public virtual bool ShowsRecord => false;

    public virtual bool HasPause => true;

    /// <summary>Whoever loses one or is tired of it may begin it again.</summary>
    public virtual bool CanRestart => true;

    /// <summary>The screen that begins it again: a <see cref="HomeEntryPopup"/> or one derived from it.</summary>
    public virtual string EntryPopup => "Home_P_Entry";

    /// <summary>What is left on the board of a won stage turns into coins, and a hard one brings more.</summary>
    public virtual bool HasBonus => true;

    /// <summary>Where the table of bonuses has its coins.</summary>
    public virtual string BonusType => "main";

    /// <summary>The result counts coins and stars.</summary>
    public virtual bool HasRewards => true;

    /// <summary>The result may bring an item that is new to the player.</summary>
    public virtual bool HasNewItems => false;

    /// <summary>The buttons under the result.</summary>
    public abstract StageWays Ways { get; }

    /// <summary>Its event ended while it was played, so that no stage can follow.</summary>
    public virtual bool IsEventOver => false;

    /// <summary>What the server answers then to the start of one. Null outside of events.</summary>
    public virtual int? EventOverCode => null;

    /// <summary>What the player has won in its event so far, and gets when that ends.</summary>
    public virtual int EarnedCoins => 0;

    public static StageKind Of(PBStageType type) => Kinds[type];

    /// <summary>The server has heard of a win.</summary>
    public virtual void OnWon(PBGameEndRequest request, PBGameEndResponse reply) { }

    /// <summary>The server has heard of a loss.</summary>
    public virtual void OnLost(PBGameEndResponse reply) { }

    /// <summary>The result of a won stage opens.</summary>
    public virtual void OnResult() { }

    /// <summary>Makes the stage that follows a won one the current one. Most know it already.</summary>
    public virtual void ChooseNext() { }

    /// <summary>The stage that follows begins.</summary>
    public virtual void BeginNext() { }

    /// <summary>Asks before the player lets go of the last chance, when more is lost than the stage.</summary>
    public virtual void AskToLose(Action lose) => lose();

    /// <summary>The same from a pause. False when the usual question is enough.</summary>
    public virtual bool AskToLeave(BaseUI pause) => false;

    /// <summary>To the screen at home where such stages are chosen.</summary>
    public virtual void GoHome() => SceneManager.LoadHomeScene(LoadingFlag.DEFAULT);

    public virtual void GoHomeAfterLoss() => GoHome();

    /// <summary>Another one can't begin any more, because its event is over.</summary>
    public virtual void GoHomeAfterEvent() => GoHome();

    public virtual void GoHomeAfterWin()
    {
        RewardStorage.ClearReward();
        GoHome();
    }

    /// <summary>Home, where that screen opens.</summary>
    protected static void GoHome(PrepareUIState screen, params object?[] options) =>
        SceneManager.LoadHomeScene(LoadingFlag.OPENUI, Table([LoadingHash.LOADING_TABLE_KEY_OPEN_UI, screen, .. options]));
}
