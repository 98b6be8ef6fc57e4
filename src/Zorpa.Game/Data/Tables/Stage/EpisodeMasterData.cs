/*
 * Binds episodes to Stage/stage_group; the table calls an episode a stage group.
 */
namespace Zorpa;

public sealed class EpisodeMasterData : BaseMasterData<EpisodeData, EpisodeToken>
{
    protected override string TablePath => "Stage/stage_group";
}
