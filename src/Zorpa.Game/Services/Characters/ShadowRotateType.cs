namespace Zorpa;

/// <summary>From where the ground is seen on which a shadow lies.</summary>
public enum ShadowRotateType { FrontView, QuarterView }
