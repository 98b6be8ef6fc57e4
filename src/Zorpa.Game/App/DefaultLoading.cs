namespace Zorpa;

/// <summary>The cover of a change of scene.</summary>
public class DefaultLoading : BaseLoading;
