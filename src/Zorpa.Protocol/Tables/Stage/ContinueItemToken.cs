/*
 * Ties a counted item to stage type, game mode and fail count.
 */
namespace Zorpa;

public sealed class ContinueItemToken : BaseToken
{
    public string? stage_type;
    public string? game_mode;
    public string? item_id;
    public int count;
    public int fail_count;
}
