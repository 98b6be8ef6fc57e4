/*
 * Names the ways a skill is used; HAMMER is the default.
 */
namespace Zorpa;

public enum SkillUseType { HAMMER, BIG_HAMMER }
