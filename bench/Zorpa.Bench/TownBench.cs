using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Zorpa.Bench;

/// <summary>
/// The whole town below the screens of the home, at rest and while it glides, alone and with forty visitors who walk about.
/// All canvases hang on its camera. Wanted: a step and what is drawn of it far below a picture's 16 ms, with nothing for the
/// collector while nobody walks.
/// </summary>
public class TownBench : PictureBench
{
    private int _steps;

    [Params(false, true)] public bool IsMoving { get; set; }
    [Params(0, 40)] public int Visitors { get; set; }

    protected override Host Open()
    {
        var host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        SampleTown.Open(host, wonStages: 60, "meadow_bench", "meadow_fountain", "meadow_telescope", "square_bench",
            "square_fountain", "square_telescope", "harbour_bench", "harbour_fountain", "harbour_telescope");
        var everybody = MasterData.GetAllCharacters();
        for (var i = 0; i < Visitors; i++)
            Home.Characters!.PlaceHomeCharacter(CharacterManager.InstantiateCharacter(everybody[i % everybody.Count].Id)!).SetRandomPosition();
        Home.Characters!.OnLoadHomeScene();
        UIManager.OnLoadHome();
        host.Step(10 * Clock.StepsPerSecond);
        return host;
    }

    protected override void Act()
    {
        if (IsMoving) Home.Camera!.Move(new Vector3(0, _steps++ % 200 < 100 ? 0.05f : -0.05f, 0), Home.Town!.AreaInteraction!.Bounds);
    }
}
