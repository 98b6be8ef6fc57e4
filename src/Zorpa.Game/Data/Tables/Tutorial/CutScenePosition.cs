/*
 * Names the side a character stands on; the table stores 0 for LEFT and 1 for RIGHT.
 */
namespace Zorpa;

public enum CutScenePosition { LEFT, RIGHT }
