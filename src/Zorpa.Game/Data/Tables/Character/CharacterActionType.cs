/*
 * Tells apart the actions that lookups by character ask for.
 */
namespace Zorpa;

public enum CharacterActionType { TOUCH, MOVE }
