/*
 * Names the stage given to ShareComponent.Initialize; Sharing.Share passes Release.
 */
namespace VessaCorp.Skarn.Sharing;

public enum Phase { Sandbox, Staging, Release }
