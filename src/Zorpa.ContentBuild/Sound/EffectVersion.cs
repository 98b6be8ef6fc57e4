namespace Zorpa.ContentBuild;

/// <summary>One of the sounds that a recipe makes: some have one for each rung of the ladder, or for each friend.</summary>
/// <param name="Name">As in "pop_3" or "voice_wow_brumi".</param>
/// <param name="Recipe">Name of the recipe.</param>
/// <param name="Rung">Where on the ladder it stands.</param>
/// <param name="Number">The number in its name, for layers that only some of them have.</param>
internal sealed record EffectVersion(
    string Name, string Recipe, Effect Effect, int Rung = 0, int Number = 0, Friend? Friend = null);
