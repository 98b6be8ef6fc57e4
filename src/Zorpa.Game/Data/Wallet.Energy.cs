using PB.Stage;

namespace Zorpa;

/// <summary>Churros, the energy that stages take. Up to five grow back, counted from a moment that the server tells.</summary>
public sealed partial class Wallet
{
    public const int CHURROS_MAX_COUNT = 5;

    /// <summary>When the last of them began to grow, in Unix milliseconds; 0 while nobody knows.</summary>
    private long _lastChurrosUpdateTime;

    /// <summary>How many there were at that moment.</summary>
    private long _serverChurros;

    /// <summary>Milliseconds in which one churros grows back. The server's configuration sets it.</summary>
    public static int CHURROS_EARN_M_SECOND
    {
        get => Host.Current.Service<Pace>().Milliseconds;
        set
        {
            if (value > 0) Host.Current.Service<Pace>().Milliseconds = value;
        }
    }

    public long Churros { get; private set; }

    /// <summary>Until the next churros.</summary>
    public long RemainHeartTimeMilliseconds => CHURROS_EARN_M_SECOND - Elapsed % CHURROS_EARN_M_SECOND;

    private long Elapsed => TimeManager.NowUnixTimeMilliSeconds - _lastChurrosUpdateTime;

    /// <summary>Sets what is shown; those that grow are counted on from the server's last word.</summary>
    public void SetChurros(long count) => Churros = count;

    public void SetChurros(long count, long regenerationStart)
    {
        Churros = _serverChurros = count;
        _lastChurrosUpdateTime = regenerationStart;
    }

    public void AddChurros(long count)
    {
        Churros += count;
        _serverChurros += count;
    }

    public void UseChurros(long count)
    {
        // Until now nothing grew, so the next one begins here.
        if (Churros == CHURROS_MAX_COUNT) SetChurros(Churros, TimeManager.NowUnixTimeMilliSeconds);
        Churros -= count;
        _serverChurros -= count;
        Notification.SetChurrosLocalNotification();
    }

    /// <summary>Counts those that have grown. The named timer "Heart" calls it.</summary>
    public void CheckDeltaTime()
    {
        if (Churros >= CHURROS_MAX_COUNT || _lastChurrosUpdateTime == 0) return;
        if (Elapsed > CHURROS_EARN_M_SECOND)
            Churros = Math.Min(CHURROS_MAX_COUNT, _serverChurros + Elapsed / CHURROS_EARN_M_SECOND);
    }

    /// <summary>
    /// What the home's top bar tells. Every ten minutes it also asks the server, so that a device whose count went astray
    /// finds back.
    /// </summary>
    public string RemainChurrosTime()
    {
        if (TimeManager.IsTimeItemEnabled(RewardChecker.CHURROS_TIME))
            return TimeManager.GetRemainItemTime(RewardChecker.CHURROS_TIME);
        if (Churros >= CHURROS_MAX_COUNT) return "MAX";
        var (minutes, seconds) = Math.DivRem(RemainHeartTimeMilliseconds / 1000, 60);
        if (minutes % 10 == 6 && seconds == 5) AskServer();
        return TimeManager.TwoParts(minutes, seconds);
    }

    private static void AskServer() => Server.RequestQuietly<PBUserChurros>(ServerAPI.CHURROS_TIME_CHECK, null);

    private sealed class Pace
    {
        public int Milliseconds { get; set; } = 30 * 60 * 1000;
    }
}
