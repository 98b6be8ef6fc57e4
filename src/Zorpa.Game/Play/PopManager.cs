namespace Zorpa;

[Later("pops")]
public class PopManager : Component;
