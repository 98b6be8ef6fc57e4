namespace Zorpa;

/// <summary>Makes what shows a goal of a stage, wherever that is shown.</summary>
public static class MissionFactory
{
    /// <summary>One without a template has to be collected all the same, so it gets a plain display.</summary>
    public static BaseClearChecker Create(string goalType)
    {
        if (QuentaResources.Mission(goalType) is { } made) return made.Need<BaseClearChecker>();
        Host.Current.Log.Warning(null, $"There is no goal \"{goalType}_Mission\"; add it to content/templates/mission. A plain one stands in for it.");
        var plain = QuentaResources.Mission("Any")!.Need<CollectClearChecker>();
        plain.SetClearType(goalType);
        plain.Object.FindNamed("Icon")!.Need<Image>().Sprite = QuentaResources.BubbleThumbnail(goalType);
        return plain;
    }
}
