using System.Collections;
using PB.Stage;

namespace Zorpa;

/// <summary>
/// A small stage that plays itself, again and again, to show what a visitor can do. It lies over the town or over a stage that
/// waits for its shot, and leaves both as they were.
/// </summary>
public partial class SkillPreviewGame : Game
{
    /// <summary>Camera and words. They come when the scene below rests.</summary>
    [Authored] private SceneObject _view = null!;

    [Authored] private Text _skillDesc = null!;
    [Authored] private Button _backButton = null!;

    /// <summary>Who shows its skill.</summary>
    public static string CharacterId { get => Shared.CharacterId; private set => Shared.CharacterId = value; }

    /// <summary>One is open, or on its way.</summary>
    public static bool IsBusy { get => Shared.IsBusy; private set => Shared.IsBusy = value; }

    protected override string Background => "IngameBg1";

    protected override bool IsPlayedByPerson => false;

    private static State Shared => Host.Current.Service<State>();

    /// <summary>False while another one is open, and while a stage is too busy to be left alone.</summary>
    public static bool Open(string characterId)
    {
        if (IsBusy || HasInstance() && !IsWaiting()) return false;
        (CharacterId, IsBusy, IngameCamera.IsSkillPreview) = (characterId, true, true);
        Shared.Below = Host.Current.Scenes.Active;
        SceneManager.LoadSkillPreviewScene();
        return true;
    }

    protected override void OnCreated()
    {
        if (!IsBusy || Shared.Below != Host.Scenes.Active)
        {
            // The player went somewhere else meanwhile.
            Host.Post(Unload);
            return;
        }
        _backButton.Clicked += GoBack;
        CoverScene();
        _view.IsActive = true;
        BalanceSupporter = Object.Add<InGameBalanceSupporter>();
        BalanceSupporter.DefaultBalanceFactor = new InGameBalanceFactor();
        // For those on the board who tell one what they do. It explains nothing.
        InGameTutorial = Object.Add<InGameTutorialManager>();
        LocalizationManager.Init();
        AssetBundleLoader.Init();
        Util.Run(Begin());
    }

    protected override PlayMode ChooseParts() => new()
    {
        Cycle = Util.GetSingletoneComponent<SkillPreviewGameManager>,
        Stage = Util.GetSingletoneComponent<SkillPreviewGameStageManager>,
        Pops = Util.GetSingletoneComponent<SkillPreviewPopManager>,
        StageClear = Util.GetSingletoneComponent<SkillStageClearManager>,
        Items = Util.GetSingletoneComponent<SkillPreviewIngameItemManager>,
        Grid = Util.GetSingletoneComponent<Cell.SkillPreviewCellGrid>,
        UI = Util.GetSingletoneComponent<SkillPreviewGameUIManager>,
        Bubbles = Util.GetSingletoneComponent<SkillPreviewBubbleFactory>,
        Shooter = ShooterType.SkillShooter,
    };

    protected override void buildManager()
    {
        base.buildManager();
        // It goes with the preview, as all others do.
        UI.Object.SetParent(Object);
        Character.OnInitSkillPreview();
        _skillDesc.Value = Character.GetSkillDescription();
    }

    protected override void LoadInGameCharacter()
    {
        var body = CharacterManager.InstantiateSkillPreviewIngameCharacter() ?? throw new InvalidOperationException(
            $"Neither {CharacterId} nor Wenri can be shown; look into content/templates/character.");
        body.InitPreview();
        LetPlay(body);
    }

    private static bool IsWaiting() =>
        !Cycle.IsUnderPlay() || Cycle.CurrentCycleName is nameof(MainGameManager.WaitForFire) or nameof(MainGameManager.Ready) && !InGameCharacter.OnAttackBooster;

    private IEnumerator Begin()
    {
        if (!MasterData.AllDataLoaded()) MasterData.Initialize();
        while (!MasterData.AllDataLoaded()) yield return null;
        CharacterManager.ClearPool();
        CopyBalance(new PBGetStageBalanceResponse());
        buildManager();
        _skillPreviewStartTime = Host.Clock.GameTime;
    }

    private sealed class State
    {
        public string CharacterId { get; set; } = "";
        public bool IsBusy { get; set; }
        public LoadedScene? Below { get; set; }
    }
}
