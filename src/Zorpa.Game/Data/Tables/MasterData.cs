namespace Zorpa;

/// <summary>
/// What the game's tables say. Questions never load anything: where a table isn't there yet, nothing is found.
/// </summary>
public static partial class MasterData
{
    private static MasterTables Tables => Host.Current.Service<MasterTables>();

    /// <summary>Reads all tables. A broken one doesn't keep the others from loading; the error comes at the end.</summary>
    public static void Initialize()
    {
        var errors = new List<Exception>();
        foreach (var table in Tables.All)
        {
            try
            {
                table.Initialize();
            }
            catch (Exception error)
            {
                errors.Add(error);
            }
        }
        if (errors.Count > 0) throw new AggregateException("Not all tables could be read.", errors);
    }

    /// <summary>Reads only the tips, which are shown while all else loads.</summary>
    public static void InitializeLoading() => Tables.LoadingData.Initialize();

    public static bool AllDataLoaded() => Tables.All.All(table => table.DataLoaded);

    public static bool IsLoadingLoaded() => Tables.LoadingData.DataLoaded;

    /// <summary>Reads the given files into the tables and looks whether they fit together; the first fault is the error.</summary>
    public static void ValidateTable(IReadOnlyList<JsonFile> files)
    {
        foreach (var table in Tables.All) table.ValidateOfLoadData(files);
        foreach (var table in Tables.All) table.ValidateOfTableAndResource(files);
    }

    /// <summary>Tells a signed-in player that something the server named isn't in the tables.</summary>
    public static void CheckNullData(string id)
    {
        if (!Server.IsLoginSuccess) return;
        Debug.LogError(id, "Data Missing!");
        Dialogue.Show<BaseDialogue>(Dialogue.Message($"Data Missing\nId = {id}"));
    }

    /// <summary>Adds a line to the notes of those who work on the tables.</summary>
    public static void FileLog(string line)
    {
        Directory.CreateDirectory(Host.Current.Storage.Location);
        File.AppendAllLines(Host.Current.Storage.Find("master_data.log"), [line]);
    }
}
