namespace Zorpa.ContentBuild;

/// <summary>Brings the built content up to date with its sources.</summary>
internal static class Builder
{
    /// <param name="cache">A folder for what is only needed to build the next time.</param>
    /// <returns>What people have to mend; nothing when all went well.</returns>
    public static IReadOnlyList<ContentException> Run(string source, string output, string cache)
    {
        var work = new Folder(cache);
        var ledger = new Ledger(work);
        try
        {
            new BundleBuild(ledger, new Folder(output), work, SourceFile.ReadAll(source)).Run();
            return [];
        }
        catch (ContentException fault)
        {
            return [fault];
        }
        catch (AggregateException errors) when (errors.Flatten().InnerExceptions.All(error => error is ContentException))
        {
            return [.. errors.Flatten().InnerExceptions.Cast<ContentException>().OrderBy(fault => fault.File, StringComparer.Ordinal)];
        }
        finally
        {
            ledger.Save();
        }
    }
}
