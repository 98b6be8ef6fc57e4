namespace Zorpa;

/// <summary>Tells whether a stage can no longer be won.</summary>
[Later("the four tests")]
public class GameConditionComponent
{
    public virtual bool IsConditionSatisfied(params object[] values) => false;
}
