using System.Collections;
using PB.Event;

namespace Zorpa;

/// <summary>A page: whom the saucer brings these days, and for how long.</summary>
[Bundleable("Home_GachaItem")]
public sealed class HomeGachaItem : BaseView
{
    [Authored] private Image _img = null!;
    [Authored] private Text _timerTxt = null!;
    [Authored] private SceneObject _fxPoint = null!;

    private PBGachaEventMaster _data = null!;
    private Sprite? _usualPicture;
    private EffectIdentifier? _mainFx;
    private Routine? _timerCycle;
    private Routine? _loading;

    /// <summary>Whether or not there was a picture for it.</summary>
    public bool LoadCompleted => _loading is not { IsRunning: true };

    /// <summary>To be called once the page is seen.</summary>
    public void UpdateItem(PBGachaEventMaster gacha)
    {
        _data = gacha;
        Object.Area!.Resize(UIManager.GetCanvasTransform(UICanvasType.UI)!.Area!.Size);
        _loading = Run(LoadPicture());
        _timerTxt.Object.IsActive = gacha.ShowsTimeLeft(TimeManager.Now);
        _timerCycle = Run(UpdateTimer());
    }

    public void SetActiveFx(bool isActive)
    {
        if (_mainFx.Exists()) _mainFx.Object.IsActive = isActive;
    }

    protected override void OnInit() => _usualPicture = _img.Sprite;

    protected override void OnDisabled()
    {
        _loading?.Stop();
        _timerCycle?.Stop();
        if (_mainFx.Exists()) EffectFactory.Instance.Collect(_mainFx);
        _mainFx = null;
    }

    private IEnumerator UpdateTimer()
    {
        while (true)
        {
            _timerTxt.Value = TimeManager.TextOf(_data.EventMaster.TimeLeft(TimeManager.Now));
            yield return Util.WaitForSeconds(1);
        }
    }

    /// <summary>A page that has none, or whose web server is silent, shows what the saucer usually brings.</summary>
    private IEnumerator LoadPicture()
    {
        _img.Tint = Colour.White with { A = 0 };
        yield return EventPictures.Gacha.Show(_img, EventManager.GetGachaImageUrl(_data));
        if (_img.Tint.A == 0) (_img.Sprite, _img.Tint) = (_usualPicture, Colour.White);
        AttachFx();
    }

    private void AttachFx()
    {
        if (Host.Painter.Quality == Quality.Levels[0]) return;
        if (_data.PrefabName == "" || !EffectFactory.Instance.ExistEffect(_data.PrefabName)) return;
        _mainFx = EffectFactory.Instance.InstantiateEffect(_data.PrefabName);
        _mainFx.Attach(_fxPoint);
        _mainFx.Simulate();
    }
}
