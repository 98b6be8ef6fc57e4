namespace Zorpa;

// What hammers do to a cell.
public partial class Cell
{
    /// <summary>The top bubble decides; of an empty cell, what lies over it.</summary>
    public bool IsSkillTarget() => Bubble is { } bubble ? bubble.IsSkillTargetType : IsSkillTargetInOnCell();

    public bool IsSkillTargetInOnCell() => _attachedObjects.Exists(thing => thing.IsSkillTargetType());

    /// <summary>A hammer hits what lies uppermost, a big hammer all that the cell holds.</summary>
    public void UseSkill(SkillUseType useType, float delayTime)
    {
        if (useType == SkillUseType.BIG_HAMMER) HitAllBubbles(delayTime);
        else if (useType == SkillUseType.HAMMER && Bubble is { } bubble)
        {
            bubble.UseSkill(useType, delayTime);
            return;
        }
        UseSkillInOnCell(useType, delayTime);
    }

    public void UseSkillInOnCell(SkillUseType useType, float delayTime)
    {
        for (var i = _attachedObjects.Count - 1; i >= 0; i--) _attachedObjects[i].UseSkill(useType, delayTime);
    }

    /// <summary>Strikes from the top down until every bubble that is left has felt it.</summary>
    private void HitAllBubbles(float delayTime)
    {
        // A kind that the hammer can't remove would be struck for ever.
        var strikes = 0;
        foreach (var bubble in _bubbles)
        {
            bubble.HammerOn = false;
            strikes += Math.Max((int)bubble.Life, 1);
        }
        while (strikes-- > 0 && Bubble is { } top && _bubbles.Any(bubble => !bubble.HammerOn))
        {
            top.HammerOn = true;
            top.UseSkill(SkillUseType.BIG_HAMMER, delayTime);
        }
    }
}
