namespace Zorpa.Tests;

/// <summary>Tables that a test writes itself lie on the device, like downloaded ones.</summary>
public abstract class TableTest : GameTest
{
    protected static void Load(params (string Path, string Json)[] tables)
    {
        foreach (var (path, json) in tables) QuentaResources.SaveNonAssetFile(path, json);
        MasterData.Initialize();
    }
}
