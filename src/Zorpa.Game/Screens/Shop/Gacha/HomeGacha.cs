using System.Collections;
using PB.Event;

namespace Zorpa;

/// <summary>Where the player calls new visitors: a page for each gacha that runs.</summary>
[Bundleable("Home_Gacha")]
public sealed partial class HomeGacha : BaseViewController
{
    /// <summary>So long players wait for pictures before they can touch anything. What is slower comes later.</summary>
    private const double Patience = 5;

    private List<PBGachaEventMaster> _data = [];
    private List<HomeGachaItem> _pages = [];
    private int _step;

    /// <summary>Who came last.</summary>
    public static string LastBuyCharId { get => Current.LastCharacter; set => Current.LastCharacter = value; }

    private static Draws Current => Host.Current.Service<Draws>();

    private PBGachaEventMaster? CurrentGacha => _data.ElementAtOrDefault(_step);

    /// <summary>The effects of the pages make way for what lies above them.</summary>
    public void SetActiveGachaEfx(bool isActive)
    {
        foreach (var page in _pages) page.SetActiveFx(isActive);
    }

    public override void OnClickClose()
    {
        if (!Home.EnableGlobalAction) return;
        base.OnClickClose();
        GoBackToTown();
    }

    /// <summary>Whoever has come meanwhile strolls there, too.</summary>
    public static void GoBackToTown()
    {
        Home.Characters?.OnBuyNewCharacter();
        Home.Characters?.ShowAllHomeCharacters();
        UIManager.GetUI<HomeTopBar>()?.ShowSettingBtn();
        if (LastBuyCharId != "" && SceneManager.IsHomeScene && !UIManager.IsStateReserved(typeof(HomeCharacterList)))
            Home.SuddenlyTutorial?.CheckAndStartTutorialOnCharMissionStart();
        SoundManager.PlayHomeBgm();
        UIManager.PopState();
    }

    protected override void OnInit()
    {
        InitPages();
        InitButtons();
    }

    protected override void OnShow()
    {
        UIManager.ShowUI<HomeTopBar>()?.HideSettingBtn();
        SoundManager.PlayBgm(SoundManager.BGM_GACHA);
        _data = EventManager.GetGachaEvent();
        Home.Characters?.HideAllHomeCharacters();
        RenewScroll();
        Invalidate();
        Util.Run(ImageLoading());
    }

    protected override void OnClose()
    {
        base.OnClose();
        _pages = [];
        EndTurn();
    }

    private IEnumerator ImageLoading()
    {
        // The game's own pictures are there by then.
        yield return null;
        yield return null;
        if (HasPictures()) yield break;
        var end = Host.Clock.RealTime + Patience;
        using (LoadingManager.HoldServerConnectEffect()) yield return Wait.Until(() => HasPictures() || Host.Clock.RealTime >= end);

        bool HasPictures() => _pages.TrueForAll(page => page.LoadCompleted);
    }

    private sealed class Draws
    {
        public string LastCharacter { get; set; } = "";
    }
}
