namespace Zorpa;

/// <summary>Puts everything written below its object into the player's language.</summary>
public sealed class LocalizeHelper : Component
{
    /// <summary>Blanks around a key or text are dropped.</summary>
    public static void Localize(SceneObject thing)
    {
        foreach (var text in thing.FindAll<Text>(withInactive: true)) text.Value = Localizator.ToLocalString(text.Value.Trim());
    }

    protected override void OnCreated() => Localize(Object);
}
