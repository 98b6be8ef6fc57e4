/*
 * Holds one line of a cut scene: who acts, how, on which side, and what is said. Lines with the
 * same CutSceneNo form a scene, which CutSceneMasterData gathers.
 */
namespace Zorpa;

public sealed class CutSceneData : BaseData<CutSceneToken>
{
    public int No { get; private set; }
    public int CutSceneNo { get; private set; }
    public string CharacterId { get; private set; } = "";
    public string MotionName { get; private set; } = "";
    public CutSceneAction Action { get; private set; }
    public CutScenePosition Position { get; private set; }
    public string Description { get; private set; } = "";
    public bool IsSkipable { get; private set; }
    public string NameColorCode { get; private set; } = "";

    /// <summary>
    /// The key is the line's own number, not the scene's, which several lines share.
    /// </summary>
    protected override string Key => No.ToString();

    public override void Parse(CutSceneToken token)
    {
        No = token.dialogue_no;
        CutSceneNo = token.cutscene_no;
        CharacterId = token.ch_id ?? "";
        MotionName = token.motion ?? "";
        Action = (CutSceneAction)token.action;
        Position = (CutScenePosition)token.position;
        // Translated here, while the row is read, so the property holds finished text and not a
        // key; a later change of language doesn't reach it until the row is parsed again.
        Description = Localizator.ToLocalString(token.desc ?? "");
        IsSkipable = token.skipable;
        NameColorCode = token.color ?? "";
    }
}
