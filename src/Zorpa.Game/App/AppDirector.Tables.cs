using System.Collections;

namespace Zorpa;

/// <summary>The game's tables, for steps that go on when they are there.</summary>
public sealed partial class AppDirector
{
    public static void LoadMasterData(Action? callback)
    {
        if (MasterData.AllDataLoaded()) callback?.Invoke();
        else LoadMasterDataForce(callback);
    }

    /// <summary>Reads them again. A broken one is told, and the game goes on with what could be read.</summary>
    public static void LoadMasterDataForce(Action? callback)
    {
        try
        {
            MasterData.Initialize();
        }
        catch (AggregateException broken)
        {
            Host.Current.Log.Error(null, broken.Message);
        }
        callback?.Invoke();
    }

    /// <summary>For those who know that somebody else reads them.</summary>
    public static void WaitUntilLoadMasterData(Action? callback) => Util.Run(WaitForTables(callback));

    public static void LoadLoadingMasterData(Action? callback)
    {
        MasterData.InitializeLoading();
        callback?.Invoke();
    }

    private static IEnumerator WaitForTables(Action? callback)
    {
        while (!MasterData.AllDataLoaded()) yield return null;
        callback?.Invoke();
    }
}
