namespace Zorpa;

/// <summary>The hand that shows where to touch; a ring to hold brings its own.</summary>
public enum TutorialHandType { None, Hand, Hand_With_Gauge }
