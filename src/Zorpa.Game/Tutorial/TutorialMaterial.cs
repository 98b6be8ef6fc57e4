namespace Zorpa;

/// <summary>A guided tutorial as data.</summary>
[Later("tutorials")]
public class TutorialMaterial;
