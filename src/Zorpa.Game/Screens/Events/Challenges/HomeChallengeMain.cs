/*
 * Draws one page of challenge stages, and lets the player turn pages or pick a stage. OnShow jumps
 * to the newest page and Turn moves _groupIndex between 0 and MaxGroupIndex; both end in
 * RenewContentView, which rebuilds _stars from StageManager.ExtraStageInfo. Cinematic works on the
 * same stars, and while it runs (IsBusy) the clicks here do nothing.
 */
using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>The challenges: fifteen stars a page, which a player wakes one by one.</summary>
[Bundleable("Home_ChallengeList")]
public sealed partial class HomeChallengeMain : EventStagesScreen
{
    [Authored] private SceneObject _grid = null!;
    [Authored] private SceneObject _challengeText = null!;
    [Authored] private Text _episodeTitle = null!;
    [Authored] private Button _leftArrow = null!;
    [Authored] private Button _rightArrow = null!;
    [Authored] private Button _question = null!;

    /// <summary>
    /// The stars of the shown page in ascending order of stage. Cinematic relies on that order when
    /// it takes the page's last stage number from the end.
    /// </summary>
    private readonly List<HomeChallengeListItem> _stars = [];

    /// <summary>The page that is shown, from 0.</summary>
    private int _groupIndex;

    /// <summary>The newest page.</summary>
    private static int MaxGroupIndex => Math.Max(0, (StageManager.ExtraStageInfo?.GroupCount() ?? 0) - 1);

    /// <summary>In place of all that is open now; whoever closes it comes back to that. Null when there is no such screen.</summary>
    public static HomeChallengeMain? Open()
    {
        // Asked before anything is closed, so a missing screen leaves the player where they were.
        // PushState has to come before CloseAll, or there would be nothing left to come back to.
        if (!UIManager.CanShow<HomeChallengeMain>()) return null;
        UIManager.PushState();
        UIManager.CloseAll();
        return UIManager.ShowUI<HomeChallengeMain>();
    }

    public override void OnClickClose()
    {
        if (!IsBusy) base.OnClickClose();
    }

    public void OnClickLeft() => Turn(_groupIndex - 1);

    public void OnClickRight() => Turn(_groupIndex + 1);

    public void OnClickQuestionMark()
    {
        if (IsBusy) return;
        SoundManager.PlayButtonGlobalDefault();
        UIManager.ShowUI<HomeChallengeIntro>();
    }

    /// <summary>A star was touched that still sleeps.</summary>
    public void OnStageClick(int stageNo)
    {
        // Won stars are already held back by HomeChallengeListItem.OnClick; this method doesn't
        // check for them.
        if (IsBusy || UIManager.CheckHomeButton()) return;
        UIManager.HomeButtonClicked();
        SoundManager.PlayButtonGlobalDefault();
        WayToStage.Open(PBStageType.Extra, stageNo);
    }

    public override void RenewContentView()
    {
        CollectAll();
        _stars.Clear();
        // Holds only stages still to be won. A number that isn't in it gives null below, which
        // UpdateItem draws as won. ToDictionary throws if a stage number occurs twice.
        var asleep = StageManager.ExtraStageInfo?.ExtraStageList.ToDictionary(stage => stage.StageNo) ?? [];
        // Stages count from 1 and pages from 0: at fifteen a page, index 1 covers 16 to 30.
        foreach (var no in Enumerable.Range(_groupIndex * PBExtraStageResponse.GroupSize + 1, PBExtraStageResponse.GroupSize))
        {
            var star = GetContentItem<HomeChallengeListItem>()!;
            star.UpdateItem(no, asleep.GetValueOrDefault(no));
            _stars.Add(star);
        }
        _leftArrow.Object.IsActive = _groupIndex > 0;
        _challengeText.IsActive = _groupIndex == MaxGroupIndex;
        _rightArrow.Object.IsActive = _groupIndex < MaxGroupIndex;
        // Episodes count from 1, too. Without an entry the title keeps its last text.
        if (MasterData.GetEpisode(_groupIndex + 1, PBStageType.Extra) is { } episode)
            _episodeTitle.Value = Localizator.ToLocalString($"#{episode.EpisodeKey}_name");
    }

    protected override void OnInit()
    {
        SetHolder(_grid);
        _leftArrow.Clicked += OnClickLeft;
        _rightArrow.Clicked += OnClickRight;
        _question.Clicked += OnClickQuestionMark;
    }

    /// <summary>
    /// Doesn't call the base, which would play BGM_EVENT_STAGE and close HomeTopBar; Open has
    /// already called CloseAll.
    /// </summary>
    protected override void OnShow()
    {
        UpdateMainPage();
        SoundManager.PlayBgm(SoundManager.BGM_CHALLENGE_HOME);
    }

    /// <summary>
    /// Also follows when new stages have been opened, since MaxGroupIndex may have grown by then.
    /// </summary>
    private void UpdateMainPage()
    {
        _groupIndex = MaxGroupIndex;
        RenewContentView();
    }

    private void Turn(int page)
    {
        if (IsBusy) return;
        SoundManager.PlayButtonGlobalDefault();
        _groupIndex = Math.Clamp(page, 0, MaxGroupIndex);
        RenewContentView();
    }
}
