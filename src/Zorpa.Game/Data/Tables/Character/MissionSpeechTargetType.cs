/*
 * Marks which side speaks a line; MaySay checks each side's excluded character separately.
 */
namespace Zorpa;

public enum MissionSpeechTargetType { FROM, TO }
