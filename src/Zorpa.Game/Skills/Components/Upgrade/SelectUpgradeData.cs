namespace Zorpa;

/// <summary>A cell that the player has chosen, and what is seen there until its bubble changes.</summary>
public sealed record SelectUpgradeData(Cell Cell, EffectIdentifier? UpgradeFx);
