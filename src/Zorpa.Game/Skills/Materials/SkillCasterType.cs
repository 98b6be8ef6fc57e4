/*
 * Tells the preview's skill cycle whether the item manager or the character takes part.
 */
namespace Zorpa;

public enum SkillCasterType { CHARACTER, ITEM }
