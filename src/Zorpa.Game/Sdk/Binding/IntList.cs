namespace Zorpa.Sdk;

public sealed class IntList : List<int>;
