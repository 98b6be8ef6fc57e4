namespace Zorpa;

/// <summary>How far the player has come: one number for the steps, a list for what happens by surprise.</summary>
public sealed partial class TutorialData
{
    private const int FirstSuddenlyId = 10000;

    public static int GetLastCompleteSequenceTutorialId() => AppDirector.Player?.LastCompleteSequenceTutorialId ?? 0;

    public static void SetClearTutorial(int id)
    {
        if (AppDirector.Player is not { } player) return;
        if (id < FirstSuddenlyId) player.LastCompleteSequenceTutorialId = Math.Max(player.LastCompleteSequenceTutorialId, id);
        else if (!IsSuddenlyCompleted(id)) player.CompletedSuddenlyTutorialIds.Add(id);
    }

    public static bool IsSuddenlyCompleted(int id) => AppDirector.Player?.CompletedSuddenlyTutorialIds.Contains(id) ?? false;

    /// <summary>Until then nothing in the town can be changed.</summary>
    public static bool IsDecoTutorialCompleted() => IsSequenceTutorialCompleted(HOME_DECO_INSTALL_TUTO_ID);

    public static bool IsSequenceTutorialCompleted(int id) => GetLastCompleteSequenceTutorialId() >= id;

    /// <summary>Lessons of either kind.</summary>
    public static bool IsCompleted(int id) => id < FirstSuddenlyId ? IsSequenceTutorialCompleted(id) : IsSuddenlyCompleted(id);
}
