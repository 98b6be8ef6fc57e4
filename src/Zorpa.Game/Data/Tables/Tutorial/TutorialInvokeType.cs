/*
 * Tells where a tutorial starts; Parse derives it from the location text, with InGame as the
 * fallback.
 */
namespace Zorpa;

public enum TutorialInvokeType { InGame, InGamePopup, Home, InGameClear }
