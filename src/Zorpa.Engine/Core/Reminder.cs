namespace Zorpa.Engine;

/// <summary>What the player is to hear at a certain moment, unless he looks at the game by then.</summary>
public sealed record Reminder(int Id, string Text, DateTimeOffset Due);
