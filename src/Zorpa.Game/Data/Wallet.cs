namespace Zorpa;

/// <summary>The player's goods. Rubies and coins are held as totals; the part that was paid for is known.</summary>
public sealed partial class Wallet
{
    private long _rubies, _coins;

    public Wallet() { }

    public Wallet(long churros, long freeRubies, long paidRubies, long freeCoins, long paidCoins, long stars)
    {
        Churros = churros;
        Stars = stars;
        SetRuby(freeRubies, paidRubies);
        SetCoin(freeCoins, paidCoins);
    }

    /// <summary>Without the price of products that wait for payment.</summary>
    public long Rubies => _rubies - HeldBack(SellType.ruby);

    /// <summary>Without the price of products that wait for payment.</summary>
    public long Coins => _coins - HeldBack(SellType.coin);

    public long PaidRubies { get; private set; }
    public long PaidCoins { get; private set; }
    public long FreeRubies => _rubies - PaidRubies;
    public long FreeCoins => _coins - PaidCoins;
    public long Stars { get; private set; }

    /// <summary>Points within <see cref="HeartLevel"/>, earned by the town's missions.</summary>
    public int Hearts { get; private set; }
    public int HeartLevel { get; private set; }

    public bool IsMaxHeart => Hearts == MasterData.GetMissionLevel(HeartLevel)?.HeartCount;

    public void SetRuby(long free, long paid) => (_rubies, PaidRubies) = (free + paid, paid);

    public void SetCoin(long free, long paid) => (_coins, PaidCoins) = (free + paid, paid);

    public void SetStar(long count) => Stars = count;

    public void SetHeart(int hearts) => Hearts = hearts;

    public void SetHeart(int hearts, int heartLevel) => (Hearts, HeartLevel) = (hearts, heartLevel);

    public void AddCoin(long free) => _coins += free;

    public void AddRuby(long free) => _rubies += free;

    public void AddRuby(long paid, long free)
    {
        _rubies += paid + free;
        PaidRubies += paid;
    }

    public void AddStar(long count) => Stars += count;

    public void UseCoin(long count) => _coins -= count;

    /// <summary>Those that were paid for go first.</summary>
    public void UseRuby(long count)
    {
        PaidRubies = Math.Max(0, PaidRubies - count);
        _rubies -= count;
    }

    public void UseStar(long count) => Stars -= count;
}
