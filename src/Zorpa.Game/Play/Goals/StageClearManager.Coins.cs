using System.Numerics;

namespace Zorpa;

// The bonus after a win: what is left of the stage flies to a counter that takes the place of the goals.
public partial class StageClearManager
{
    protected ClearCoinChecker? _coinChecker;
    protected int _coinPoint;

    /// <summary>Where the coins of the bonus fly to.</summary>
    public Vector3 CoinWorldDestination => _coinChecker?.CoinDestination.Transform.Position ?? Vector3.Zero;

    public int GetCoinPoint() => _coinPoint;

    /// <summary>So many coins fly up from there, one by one.</summary>
    public static void FlyClearCoin(int count, Vector3 origin)
    {
        for (var i = 0; i < count; i++)
        {
            var effect = EffectFactory.Instance.InstantiateEffect(EffectIdentifier.COIN_EFFECT);
            effect.SetPosition(origin);
            if (effect.Object.Get<ClearCoin>() is not { } coin) continue;
            effect.SimulateNCollect(coin.MoveTime + coin.StartTime);
            coin.Initialize();
            coin.Move();
        }
    }

    /// <summary>Coins have arrived.</summary>
    public virtual void AddCoin(int points)
    {
        _coinPoint += points;
        _coinChecker?.SetCoinCount(_coinPoint);
    }

    public virtual void SpawnClearCoin(Vector3 position) => FlyClearCoin(1, position);

    /// <summary>Coins for a bomb that was left when the stage was won.</summary>
    public virtual void SpawnClearCoin(BubbleType type, Vector3 position) =>
        FlyClearCoin(MasterData.GetClearBonusCoinOfBubbleType(type), position);

    /// <summary>The same for whatever the table of bonuses names, such as "shooting_bubble".</summary>
    public void SpawnClearCoin(string type, Vector3 position) =>
        FlyClearCoin(MasterData.GetClearBonusCoinOfBubbleType(type), position);

    protected virtual void RegistCoinChecker() => AddCoinChecker("Coin", static bar => bar.GetCoinHolder());

    /// <summary>Waits in the bar until coins fly.</summary>
    protected void AddCoinChecker(string display, Func<InGameTopBg, SceneObject> getHolder)
    {
        if (UIManager.GetUI<InGameTopBg>() is not { } bar || QuentaResources.Mission(display) is not { } counter) return;
        _coinChecker = counter.Need<ClearCoinChecker>();
        _coinChecker.Object.SetParent(getHolder(bar), keepWorld: false);
        _coinChecker.Deactive();
    }

    /// <summary>The counter takes the place of the goals, and begins with what the stage itself is worth.</summary>
    protected virtual void ActiveCoinChecker()
    {
        UIManager.GetUI<InGameTopBg>()?.CloseMissions();
        var difficulty = StageManager.IsClearedAllNormalStage ? StageManager.GetExtraStageDifficulty() : StageManager.GetStageDifficulty();
        _coinPoint = MasterData.GetClearBonusCoinOfDifficulty(StageManager.Kind.BonusType, difficulty);
        if (!_coinChecker.Exists()) return;
        _coinChecker.Active();
        _coinChecker.Initialize(_coinPoint);
    }
}
