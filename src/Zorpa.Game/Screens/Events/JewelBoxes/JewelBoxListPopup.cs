using PB.Event;

namespace Zorpa;

/// <summary>The box that is to be opened next, and what it wants.</summary>
[Bundleable("Home_P_JewelBoxList")]
[Later("the box")]
public class JewelBoxListPopup : BaseUI
{
    public void SetData(PBJewelBoxEventMaster data) { }
}
