/*
 * Names the phases that a configuration can be in, of which SandboxPhase, as 0, holds until
 * another is set.
 */
namespace Zorpa.Sdk;

public enum Phase { SandboxPhase, StagingPhase, ReleasePhase }
