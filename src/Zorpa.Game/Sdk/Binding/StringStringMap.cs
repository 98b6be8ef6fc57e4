namespace Zorpa.Sdk;

public sealed class StringStringMap : Dictionary<string, string>;
