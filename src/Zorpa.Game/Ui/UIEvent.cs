/*
 * UIEventManager turns these into their member names, which key its callbacks.
 */
namespace Zorpa;

public enum UIEvent { None, FirstPhotoStart, FirstPhotoEnd, HomeTutorialStart, HomeTutorialEnd, ExpShowStart, ExpShowEnd }
