namespace Zorpa;

/// <summary>Only screens WITH_DIMMED get the shared dimmer below them.</summary>
public enum DimmedType { NO_DIMMED, WITH_DIMMED, IRRELEVANT }
