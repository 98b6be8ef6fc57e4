/*
 * Reads cut scene lines from Quest/cutscene and gathers those of one scene by its number.
 */
namespace Zorpa;

public sealed class CutSceneMasterData : BaseMasterData<CutSceneData, CutSceneToken>
{
    protected override string TablePath => "Quest/cutscene";

    public IReadOnlyList<CutSceneData> GetCutsceneDatas(int cutSceneNo) => FindAll(line => line.CutSceneNo == cutSceneNo);
}
