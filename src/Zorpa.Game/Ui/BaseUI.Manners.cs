namespace Zorpa;

/// <summary>How a screen gets along with everything else. Its template says so, and nobody keeps a list of screens.</summary>
public partial class BaseUI
{
    [Authored] public BackKey BackKey { get; set; }

    /// <summary>Screens that the back key leaves open as long as this one is, although they lie above it.</summary>
    [Authored] public List<Type> ClosesBefore { get; set; } = [];

    /// <summary>How a stage can be paused while it is open.</summary>
    [Authored("pause")] public PauseRule PauseRule { get; set; }

    /// <summary>While it is open, the town doesn't hear of fingers.</summary>
    [Authored] public bool ShutsTown { get; set; }

    /// <summary>It belongs to the town: when a stage ends, it closes.</summary>
    [Authored] public bool LeavesAtStageEnd { get; set; }

    /// <summary>Its close button brings back the screens that were put aside for it.</summary>
    [Authored] public bool LeadsBack { get; set; }

    /// <summary>It comes and goes by itself, so snapshots take no notice of it.</summary>
    [Authored] public bool StaysOutOfSnapshots { get; set; }

    /// <summary>Players see how it goes, as with every popup that has a dimmer.</summary>
    [Authored] public bool FadesAway { get; set; }

    [Authored] public List<UISet> ComesWith { get; set; } = [];

    /// <summary>Its turn among those that it comes with. Who has none comes last, by the names of the templates.</summary>
    [Authored] public int Order { get; set; } = int.MaxValue;

    /// <summary>Most screens take the back key for their close button.</summary>
    public virtual void OnBackKey()
    {
        if (BackKey != BackKey.DoesNothing) OnClickClose();
    }
}
