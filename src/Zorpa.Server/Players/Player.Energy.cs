using PB.Stage;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    public const int FullEnergy = 5, MinutesToRegenerate = 30;
    private const long Interval = MinutesToRegenerate * 60_000L;

    /// <summary>While it runs, stages cost nothing.</summary>
    private const string EndlessEnergy = "churros_time";

    public PBUserChurros Churros() => WithBalances(new PBUserChurros { TimeStamp = TimeStamp });

    /// <summary>Pays for the start of a stage and tells how much.</summary>
    public int UseChurros()
    {
        if (IsRunning(EndlessEnergy)) return 0;
        if (Home.Churros < 1) throw new Refusal(ErrorCode.NoEnergy, "There is no energy left.");
        Home.Churros--;
        Regenerate();
        return 1;
    }

    public void AddChurros(long count)
    {
        Home.Churros = Sum(Home.Churros, count);
        Regenerate();
    }

    /// <summary>Counts what has come back since the last look. Above the full number nothing does.</summary>
    private void Regenerate()
    {
        if (Home.Churros < FullEnergy)
        {
            // 0 stands for no regeneration; and a clock that was set back must not stop it for long.
            var start = Home.ChurrosRegenStart is 0 ? Now : Math.Min(Home.ChurrosRegenStart, Now);
            var points = (Now - start) / Interval;
            Home.Churros = (int)Math.Min(FullEnergy, Home.Churros + points);
            Home.ChurrosRegenStart = start + points * Interval;
        }
        if (Home.Churros >= FullEnergy) Home.ChurrosRegenStart = 0;
    }
}
