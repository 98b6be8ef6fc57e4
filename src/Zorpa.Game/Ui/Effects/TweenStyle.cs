/*
 * Tells TweenImage to stop after one round or to repeat.
 */
namespace Zorpa;

public enum TweenStyle { Once, Loop, PingPong }
