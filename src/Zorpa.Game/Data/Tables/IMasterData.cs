namespace Zorpa;

/// <summary>A table, whatever its rows are.</summary>
public interface IMasterData
{
    bool DataLoaded { get; }

    void Initialize();

    void ValidateOfLoadData(IReadOnlyList<JsonFile> files);

    void ValidateOfTableAndResource(IReadOnlyList<JsonFile> files);
}
