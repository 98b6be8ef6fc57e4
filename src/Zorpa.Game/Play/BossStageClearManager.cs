/*
 * A distinct type that takes all its behaviour unchanged from StageClearManager.
 */
namespace Zorpa;

[Later("the boss's strength as a goal")]
public class BossStageClearManager : StageClearManager;
