namespace Zorpa;

/// <summary>The first way from the town to a stage.</summary>
[Bundleable("Home_Intro_StageBtn")]
[Later("the button itself")]
public class HomeIntroBtnStage : BaseUI;
