namespace Zorpa;

/// <summary>
/// A table: its rows in the order of the file, read whole or not at all. Lookups take the first row that fits, and before
/// the first load they find nothing.
/// </summary>
public abstract class BaseMasterData<T, TK> : IMasterData where T : BaseData<TK>, new() where TK : BaseToken
{
    protected IReadOnlyList<T> Datas { get; private set; } = [];

    /// <summary>The last load went well.</summary>
    public bool DataLoaded { get; private set; }

    /// <summary>Without extension: "Character/char_list".</summary>
    protected abstract string TablePath { get; }

    /// <summary>Reads the table again. When that fails, the rows from before stay.</summary>
    public void Initialize()
    {
        DataLoaded = false;
        Datas = ReadNewest();
        DataLoaded = true;
    }

    public IReadOnlyList<T> GetAllData() => Datas;

    /// <summary>Keys are written in small letters, ids in any.</summary>
    public T? GetData(string id) => FindKey(id.ToLowerInvariant());

    public T? GetData(int no) => FindKey(no.ToString());

    /// <summary>All rows that share a key.</summary>
    public IReadOnlyList<T> GetDataGroup(string id)
    {
        var key = id.ToLowerInvariant();
        return FindAll(row => row.GetKey() == key);
    }

    public IReadOnlyList<T> GetDataGroup(int no) => GetDataGroup(no.ToString());

    /// <summary>Letter case counts.</summary>
    public bool ExistsData(string id) => FindKey(id) is not null;

    public bool ExistsData(int no) => GetData(no) is not null;

    public IReadOnlyList<T> FindAll(Func<T, bool> fits) => [.. Datas.Where(fits)];

    public void ValidateOfLoadData(IReadOnlyList<JsonFile> files)
    {
        if (FileIn(files) is not { } file) return;
        DataLoaded = false;
        try
        {
            Datas = Read(file.jsonData, isUnique: true);
        }
        catch (Exception error)
        {
            throw new MasterDataLoadException($"DATA LOAD ERROR -- PATH : {TablePath} -- MESSAGE : {error.Message}");
        }
        DataLoaded = true;
    }

    public void ValidateOfTableAndResource(IReadOnlyList<JsonFile> files)
    {
        if (FileIn(files) is null) return;
        try
        {
            foreach (var row in Datas) row.Validate();
        }
        catch (MasterDataTableException error)
        {
            throw new MasterDataTableException($"DATA TABLE ERROR -- PATH : {TablePath} -- MESSAGE : {error.Message}");
        }
        catch (MasterDataResourceException error)
        {
            throw new MasterDataResourceException($"DATA RESOURCE ERROR -- PATH : {TablePath} -- MESSAGE : {error.Message}");
        }
    }

    private T? FindKey(string key)
    {
        foreach (var row in Datas)
            if (row.GetKey() == key) return row;
        return null;
    }

    private JsonFile? FileIn(IReadOnlyList<JsonFile> files) => files.FirstOrDefault(file => file.fileName == TablePath);

    /// <summary>A broken download must not keep anybody from playing: the table that came with the game stands in.</summary>
    private List<T> ReadNewest()
    {
        try
        {
            return Read(QuentaResources.GetMasterTable(TablePath));
        }
        catch (Exception error)
        {
            var rows = Read(QuentaResources.GetBuiltInFile(TablePath));
            Debug.LogError($"The downloaded table {TablePath} can't be used", error.Message);
            return rows;
        }
    }

    private List<T> Read(string? json, bool isUnique = false)
    {
        var rows = new List<T>();
        TableReader.Read<TK>(TablePath, json, token =>
        {
            var row = new T();
            row.Parse(token);
            if (!row.GetEnable()) return;
            if (isUnique && row.GetValidCheck() && !IsValidKey(rows, row.GetValidKey()))
                throw new MasterDataLoadException($"Already exist key. ( Key={row.GetValidKey()} )");
            rows.Add(row);
        });
        return rows;
    }

    private static bool IsValidKey(List<T> rows, string key) => !rows.Exists(row => row.GetValidKey() == key);
}
