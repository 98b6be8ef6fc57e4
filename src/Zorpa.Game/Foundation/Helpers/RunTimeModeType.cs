/*
 * Three modes to tell apart; an unset value reads as Editor.
 */
namespace Zorpa;

public enum RunTimeModeType { Editor, IOS, AOS }
