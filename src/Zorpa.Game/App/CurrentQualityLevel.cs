/*
 * Names three quality levels, valued 0 to 2 by their order.
 */
namespace Zorpa;

public enum CurrentQualityLevel { Fastest, Good, Fantastic }
