namespace Zorpa;

/// <summary>A row just as its file has it: one public field for each column, with the column's name.</summary>
public abstract class BaseToken;
