/*
 * Values for the dialogue_type column, which MissionCharacterSpeechData reads without regard to
 * case.
 */
namespace Zorpa;

public enum MissionSpeechDialogueType { TAP, RESULT }
