namespace Zorpa.ContentBuild;

/// <summary>Brings the built content up to date with its sources.</summary>
internal static class Builder
{
    /// <param name="cache">A folder for what is only needed to build the next time.</param>
    /// <returns>What people have to mend; nothing when all went well.</returns>
    public static IReadOnlyList<ContentException> Run(string source, string output, string cache)
    {
        using var turn = WaitForTurn(cache);
        var work = new Folder(cache);
        var ledger = new Ledger(work);
        try
        {
            var files = SourceFile.ReadAll(source);
            var built = new Folder(output);
            Parallel.Invoke(
                new BundleBuild(ledger, built, work, files).Run,
                new FontBuild(ledger, built, work, files).Run);
            return [];
        }
        catch (ContentException fault)
        {
            return [fault];
        }
        catch (AggregateException errors) when (errors.Flatten().InnerExceptions.All(error => error is ContentException))
        {
            var faults = errors.Flatten().InnerExceptions.Cast<ContentException>();
            // Everything that waits for a faulty file stumbles over the same fault.
            return [.. faults.DistinctBy(fault => fault.Message).OrderBy(fault => fault.File, StringComparer.Ordinal)];
        }
        finally
        {
            turn.ReleaseMutex();
        }
    }

    /// <summary>One terminal may run the game while another runs the tests.</summary>
    private static Mutex WaitForTurn(string cache)
    {
        var everywhere = new NamedWaitHandleOptions { CurrentSessionOnly = false };
        var turn = new Mutex(false, $"zorpa-content-{SourceFile.HashOf(Path.GetFullPath(cache))}", everywhere);
        try
        {
            turn.WaitOne();
        }
        catch (AbandonedMutexException)
        {
            // The other build was killed. The ledger knows what it finished.
        }
        return turn;
    }
}
