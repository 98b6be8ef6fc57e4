namespace Zorpa;

/// <summary>Marks a template that belongs to the content of every player.</summary>
public sealed class DefaultBundleableResource : Component;
