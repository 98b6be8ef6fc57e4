/*
 * Keys for TemporaryStation, which holds at most one value under each.
 */
namespace Zorpa;

public enum TemporaryKey { NONE, CHANGE_INGAME_CHARACTER, AR_CHARACTER_ID }
