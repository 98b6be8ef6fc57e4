/*
 * Holds up the steps after it; a time of zero or less doesn't wait.
 */
using System.Collections;

namespace Zorpa;

public class WaitTime : SkillPreviewComponent
{
    [Authored] private float _time;

    public override IEnumerator DoAction(ISkillCaster caster, params object?[] args)
    {
        if (_time > 0) yield return Util.WaitForSeconds(_time);
    }
}
