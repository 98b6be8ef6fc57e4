/*
 * Carries one cutscene step as plain public fields, without any checks; its strings may be null.
 */
namespace Zorpa;

public sealed class CutSceneToken : BaseToken
{
    public int dialogue_no;
    public int cutscene_no;
    public string? ch_id;
    public string? motion;
    public int action;
    public int position;
    public string? desc;
    public bool skipable;
    public bool enable;
    public string? color;
}
