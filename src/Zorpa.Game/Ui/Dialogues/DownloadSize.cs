namespace Zorpa;

/// <summary>How dialogues write the size of a download.</summary>
internal static class DownloadSize
{
    /// <summary>Whole megabytes, and never none.</summary>
    public static void Show(Text? text, DialogueHash table)
    {
        if (table.GetValue(DialogueHash.DIALOGUE_TABLE_KEY_RESOURCE_SIZE) is double megabytes)
            text?.Value = StringHelper.Format("{0:###} MB", Math.Max(1, megabytes));
    }
}
