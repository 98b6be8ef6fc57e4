namespace Zorpa;

/// <summary>Messages that lie above every screen.</summary>
public static class Dialogue
{
    /// <summary>Until dialogues can be seen, the log tells what they would say.</summary>
    [Later("dialogues")]
    public static T? Show<T>(Dictionary<string, object?>? options, Action? okCallback, Action? cancelCallback) where T : BaseDialogue
    {
        Host.Current.Log.Warning(null, $"{typeof(T).Name}: {options?.GetValueOrDefault("dscription")}");
        return null;
    }

    /// <summary>Options from keys and values by turns.</summary>
    public static Dictionary<string, object?>? Table(params object?[] keysAndValues)
    {
        if (keysAndValues.Length % 2 != 0)
        {
            Host.Current.Log.Warning(null, "Tween Error: Hash requires an even number of arguments!");
            return null;
        }
        return keysAndValues.Chunk(2).ToDictionary(pair => (string)pair[0]!, pair => pair[1]);
    }
}
