/*
 * Binds the loading tips to the table at System/loading.
 */
namespace Zorpa;

public sealed class LoadingMasterData : BaseMasterData<LoadingData, LoadingToken>
{
    protected override string TablePath => "System/loading";
}
