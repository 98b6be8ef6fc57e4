namespace Zorpa;

/// <summary>Leads from the town to the next stage.</summary>
[Bundleable("home_btnstage")]
[Later("the button itself")]
public class HomeBtnStage : BaseUI;
