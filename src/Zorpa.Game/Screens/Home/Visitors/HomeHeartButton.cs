using System.Collections;
using System.Globalization;

namespace Zorpa;

/// <summary>Shows how fond the visitors are of the player. Hearts fill it, and each full one is a present.</summary>
[Bundleable("Home_BtnHeart")]
public sealed partial class HomeHeartButton : BaseUI
{
    private const float GAUGE_LENGTH = 127;
    private const float MISSION_SHOW_TIME = 5;

    [Authored] private Button _heart = null!;
    [Authored] private Area _gaugeImg = null!;
    [Authored] private Text _countTxt = null!;
    [Authored] private SceneObject _infoObj = null!;
    [Authored] private Text _infoTxt = null!;
    [Authored] private Button _info = null!;

    private string _prevHeart = "";
    private Routine? _showInfoCycle;

    /// <summary>The last one is, and nobody has a wish left. New photos bring new ones.</summary>
    private static bool IsFull => EventManager.MissionCompleted && AppDirector.Player?.Wallet is { IsMaxHeart: true };

    /// <summary>Reads the wallet again. Hearts that are still on their way don't count yet.</summary>
    public void Invalidate()
    {
        if (_reward is not { IsRunning: true } && AppDirector.Player?.Wallet is { } wallet)
            RenewGauge(wallet.Hearts, wallet.HeartLevel, isSound: false);
    }

    public void HideInfo()
    {
        _showInfoCycle?.Stop();
        _infoObj.IsActive = false;
    }

    public void OnClickHeart()
    {
        if (!HomeButtons.TryPress()) return;
        SoundManager.PlayButtonGlobalDefault();
        TellInfo();
    }

    public void OnClickHeartInfo()
    {
        SoundManager.PlayButtonGlobalDefault();
        HideInfo();
    }

    protected override void OnInit()
    {
        _heart.Clicked += OnClickHeart;
        _info.Clicked += OnClickHeartInfo;
    }

    protected override void OnShow() => Invalidate();

    protected override void OnClose() => HideInfo();

    private void TellInfo()
    {
        HideInfo();
        _showInfoCycle = Run(ShowInfo());
    }

    private IEnumerator ShowInfo()
    {
        yield return null;
        _infoTxt.Value = Localizator.ToLocalString(IsFull ? "#ui_home_heart_full" : "#ui_home_heart_info");
        _infoObj.IsActive = true;
        yield return Util.WaitForSeconds(MISSION_SHOW_TIME);
        _infoObj.IsActive = false;
    }

    /// <param name="currentHeart">Not whole while it fills.</param>
    private void RenewGauge(float currentHeart, int heartLv, bool isSound)
    {
        if (MasterData.GetMissionLevel(heartLv) is not { } level) return;
        var shown = currentHeart.ToString("0", CultureInfo.InvariantCulture);
        if (isSound && shown != _prevHeart) SoundManager.PlaySfx("event_friends_count");
        _prevHeart = shown;
        _countTxt.Value = $"{shown}/{level.HeartCount}";
        _gaugeImg.Resize(_gaugeImg.Size with { X = GAUGE_LENGTH * Math.Min(1, currentHeart / level.HeartCount) });
    }
}
