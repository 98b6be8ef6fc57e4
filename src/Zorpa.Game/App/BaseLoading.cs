namespace Zorpa;

/// <summary>A cover over whatever takes its time.</summary>
[Later("covers")]
public class BaseLoading : Component;
