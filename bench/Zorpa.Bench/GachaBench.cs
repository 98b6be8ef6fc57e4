namespace Zorpa.Bench;

/// <summary>
/// The saucer flies off again and again to fetch somebody special, in front of the town. Wanted: a step and what is drawn of it
/// far below a picture's 16 ms.
/// </summary>
public class GachaBench : PictureBench
{
    private const int Flight = 3 * Clock.StepsPerSecond;

    private HomeGachaAction _gacha = null!;
    private int _steps;

    protected override Host Open()
    {
        var host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        SampleTown.Open(host);
        _gacha = HomeGachaAction.Sample.Premium();
        host.Step(Clock.StepsPerSecond);
        return host;
    }

    protected override void Act()
    {
        if (_steps++ % Flight != 0) return;
        _gacha.SetAction();
        _gacha.OnDragIng(1);
        _gacha.OnDragEnd(isStart: true);
    }
}
