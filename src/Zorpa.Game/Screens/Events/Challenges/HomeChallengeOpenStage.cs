using PB.Common;

namespace Zorpa;

/// <summary>New stars rise until the server has opened the next challenges.</summary>
[Bundleable("Home_P_ChallengeOpen")]
public sealed class HomeChallengeOpenStage : BaseUI
{
    public void OpenStage(Action opened, Action<PBValidationResponse> failed)
    {
        SoundManager.PlaySfx("challenge_msg_newstage");
        StageManager.RequestExtraStageOpen(opened, failed);
    }
}
