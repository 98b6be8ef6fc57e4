/*
 * Names the kinds of skill target; NONE is the default value.
 */
namespace Zorpa;

public enum SkillTargetType { NONE, ITEM_REMOVE }
