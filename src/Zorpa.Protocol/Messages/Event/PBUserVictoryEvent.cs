using Zorpa;

namespace PB.Event;

public sealed partial class PBUserVictoryEvent : Message, IEventRecord
{
    /// <summary>A run belongs to its event: in another one it starts anew.</summary>
    public void ContinueIn(int eventNo)
    {
        if (EventNo == eventNo) return;
        EventNo = eventNo;
        SuccessiveWinCount = 0;
    }
}
