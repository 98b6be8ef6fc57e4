namespace VessaCorp.Skarn.Promotion;

/// <summary>An answer of the promotion's. Code and message stand in some of them only.</summary>
internal sealed record CallbackRequest(int? Key, int Code = 0, string Message = "");
