namespace Zorpa;

// What a stage counts while it is played, and what is taken into it.
public static partial class StageManager
{
    /// <summary>Chosen or bought before the stage, to be used when it begins.</summary>
    public static List<string> SelectedOutGameItems { get => Current.OutGameItems; set => Current.OutGameItems = value; }

    /// <summary>Given by the tutorial about items.</summary>
    public static List<string> SelectedTutorialGameItems { get => Current.TutorialItems; set => Current.TutorialItems = value; }

    /// <summary>Where the tutorial's items go on the board, the first one first.</summary>
    public static List<Pos3> ItemPosList { get => Current.ItemPositions; set => Current.ItemPositions = value; }

    /// <summary>The stage begins, and with it the measuring of how long it is played.</summary>
    public static void StartNew()
    {
        GiveUpWaiting();
        Current.IsOver = false;
        Current.Time.Restart();
    }

    /// <summary>Goes on after a pause.</summary>
    public static void StartTimer() => Current.Time.Start();

    public static void StopTimer() => Current.Time.Stop();

    /// <summary>One more continue was bought.</summary>
    public static void AddContinueCount() => Current.Continues++;

    public static void ClearContinueCount() => Current.Continues = 0;

    /// <summary>The number of the continue that comes next: 1 for the first of a stage.</summary>
    public static int GetContinueCount() => Current.Continues + 1;
}
