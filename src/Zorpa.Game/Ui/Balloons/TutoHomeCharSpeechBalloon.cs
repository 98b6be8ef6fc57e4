namespace Zorpa;

/// <summary>What somebody in the town says in a lesson. Its template leaves room for the mark that there is more to come.</summary>
[Bundleable("Home_SpeechBalloonNext")]
public sealed class TutoHomeCharSpeechBalloon : HomeSpeechBalloon;
