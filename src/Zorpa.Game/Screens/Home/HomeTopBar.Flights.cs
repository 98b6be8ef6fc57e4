using System.Collections;
using System.Numerics;

namespace Zorpa;

// What flies into the counters and out of them, and how these make room for each other.
public sealed partial class HomeTopBar
{
    private const float KeyFlightTime = 0.3f;
    private const float KeyRestTime = 0.2f;

    /// <summary>Before the coins, the rubies and the settings.</summary>
    private const float CoinGap = 22, RubyGap = 31, SettingsGap = 24;

    private const float LeastWidth = 136;

    /// <summary>A churro on its way into a stage.</summary>
    [Authored] private BezierRectEffectMover _churrosMinus = null!;

    /// <summary>Churros fly from there into their counter.</summary>
    public void PlayAddChurros(Vector3 origin) => _churros.Receive(origin, () => Land(_churros, static wallet => wallet.Churros));

    public void PlayAddCoin(Vector3 origin) => _coin.Receive(origin, () => Land(_coin, static wallet => wallet.Coins));

    public void PlayAddRuby(Vector3 origin) => _ruby.Receive(origin, () => Land(_ruby, static wallet => wallet.Rubies));

    public void PlayCoinGetAnimation() => _coin.PlayGet();

    /// <summary>What a stage takes flies to the button that begins it. The counter shows it at once, until the bar opens anew.</summary>
    public void PlayChurrosMinus()
    {
        var entry = UIManager.IsActivated<HomeChallengeEntryPopup>() ? UIManager.GetUI<HomeChallengeEntryPopup>() : UIManager.GetUI<HomeEntryPopup>();
        if (!IsActive || !entry.Exists() || AppDirector.Player?.Wallet is not { } wallet) return;
        StopHeartUpdate();
        _churros.Show(wallet.Churros - 1);
        // When the next one comes, only the server knows by then.
        _churrosTimeBg.Object.IsActive = false;
        _churros.PlayFly();
        _churrosMinus.OriginPosition = _churrosMinus.Transform.Position;
        _churrosMinus.Move(entry.GetStartButtonPosition());
    }

    public void PlayKeyAnimation(Vector3 target, Action? callback)
    {
        var key = EffectFactory.Instance.InstantiateEffect(EffectIdentifier.FX_KEY_TRAIL);
        key.Object.SetParent(Object, keepWorld: false);
        Util.Run(AnimateKey(key, target, callback));
    }

    public void HighlightCoin() => Highlight(_coin);

    public void HighlightRuby() => Highlight(_ruby);

    private void HighlightAll() => Highlight(_churros, _coin, _ruby);

    private void Highlight(params GoodsCounter[] shown)
    {
        foreach (var counter in new[] { _churros, _coin, _ruby }) counter.Object.IsActive = shown.Contains(counter);
    }

    private static void Land(GoodsCounter counter, Func<Wallet, long> read)
    {
        if (AppDirector.Player?.Wallet is { } wallet) counter.ClimbTo(read(wallet));
    }

    private static IEnumerator AnimateKey(EffectIdentifier key, Vector3 target, Action? callback)
    {
        yield return null;
        key.Simulate();
        var origin = key.Transform.Position;
        var way = target - origin;
        var wayPoint = origin + Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI / 4)) / 2;
        for (var time = 0f; time <= KeyFlightTime; time += key.Host.Clock.Delta)
        {
            key.Transform.Position = Move.GetBezierPositionByTime(time / KeyFlightTime, origin, wayPoint, target);
            yield return Wait.EndOfStep;
        }
        key.Transform.Position = target;
        yield return Util.WaitForSeconds(KeyRestTime);
        EffectFactory.Instance.Collect(key);
        callback?.Invoke();
    }

    /// <summary>Plates grow with their numbers and push the next one on, as long as there is room beside the settings.</summary>
    private void RenewGoodsPosition()
    {
        var churros = _churros.Object.Area!;
        var left = churros.AnchoredPosition.X + churros.Size.X + CoinGap;
        var room = Object.Area!.Size.X - _settingBtnObj.Area!.Size.X - SettingsGap - left - RubyGap;
        var (coin, ruby) = (Math.Max(_coin.Width, LeastWidth), Math.Max(_ruby.Width, LeastWidth));
        var share = Math.Min(1, room / (coin + ruby));
        Place(_coin, left, coin * share);
        Place(_ruby, left + coin * share + RubyGap, ruby * share);

        static void Place(GoodsCounter counter, float x, float width)
        {
            var area = counter.Object.Area!;
            area.AnchoredPosition = area.AnchoredPosition with { X = x };
            area.Resize(area.Size with { X = width });
        }
    }
}
