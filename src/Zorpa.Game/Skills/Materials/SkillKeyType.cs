/*
 * Tells RenewLevel which array to resize, and GetDescriptionKey how to write the value.
 */
namespace Zorpa;

public enum SkillKeyType { Int, Float, String, BubbleType }
