/*
 * Tells where an item slot belongs; GetStageSlotType answers NONE for an item without a slot.
 */
namespace Zorpa;

public enum StageSlotType { OUT, IN, NONE }
