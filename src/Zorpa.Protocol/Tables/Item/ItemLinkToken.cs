/*
 * Ties an item's id to a url, kept as plain text.
 */
namespace Zorpa;

public sealed class ItemLinkToken : BaseToken
{
    public string? item_id;
    public string? url;
}
