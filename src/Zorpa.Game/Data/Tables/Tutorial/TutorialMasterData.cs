/*
 * Binds the tutorials of both kinds to the table at Tutorial/tutorial.
 */
namespace Zorpa;

public sealed class TutorialMasterData : BaseMasterData<TutorialData, TutorialToken>
{
    protected override string TablePath => "Tutorial/tutorial";
}
