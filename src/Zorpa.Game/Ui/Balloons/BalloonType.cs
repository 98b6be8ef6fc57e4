/*
 * Tells the kinds of balloon apart; each BaseBalloon reports its own through Type.
 */
namespace Zorpa;

public enum BalloonType { Speech, Emotion, Deco, Star, StoryReward, HintSpeech }
