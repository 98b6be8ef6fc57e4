using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>What <see cref="StageManager"/> holds of the stage that is played or comes next.</summary>
internal sealed class PlayedStage
{
    public int No { get; set; }
    public PBStageType Type { get; set; }

    /// <summary>0 outside of events.</summary>
    public int EventNo { get; set; }

    /// <summary>The step of a go-stop series; 0 elsewhere.</summary>
    public int Seq { get; set; }

    public int PreviousNo { get; set; }
    public PBStageType PreviousType { get; set; }
    public PBGetStageBalanceResponse? Balance { get; set; }
    public PBExtraStageResponse? Extra { get; set; }

    /// <summary>By the server's clock.</summary>
    public DateTime GaugeRestEnd { get; set; }

    /// <summary>Whoever shows the gauge that challenges fill.</summary>
    public Action<int>? GaugeMoved { get; set; }

    public PlayTime Time { get; } = new();
    public int Continues { get; set; }

    /// <summary>Its end was told, so nothing more is to be saved of it.</summary>
    public bool IsOver { get; set; }

    public bool IsResponseWaiting { get; set; }

    /// <summary>Whoever waits for the answer to that.</summary>
    public Action? EndCallback { get; set; }

    /// <summary>Whoever waits for a map, by its address.</summary>
    public Dictionary<string, Action<QuentaStage?>?> MapCallbacks { get; } = [];

    public List<string> OutGameItems { get; set; } = [];
    public List<string> TutorialItems { get; set; } = [];
    public List<Pos3> ItemPositions { get; set; } = [];
}
