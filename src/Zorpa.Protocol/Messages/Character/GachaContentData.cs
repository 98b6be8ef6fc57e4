namespace PB.Character;

/// <summary>A character that a gacha can bring, with its weight.</summary>
public sealed record GachaContentData(int GachaNo, string CharId, int CharProb);
