namespace Zorpa.Sdk;

public sealed class StringList : List<string>;
