namespace Zorpa;

// A finger taps it, lifts it and sets it down.
public sealed partial class HomeCharacter;
