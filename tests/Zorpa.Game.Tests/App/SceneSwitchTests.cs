/*
 * Follows the switch from one scene to the next through its states, COVER, LOADING,
 * WAIT_SCENE_PREPARE and END, with small scenes in place of the game's. A switch covers the
 * screen, loads the scene, waits for CompleteScenePrepare and then uncovers. Some scenes call that
 * themselves when they start, while for the others the test must do it, which lets it stop the
 * switch halfway. The names in _entered tell which scenes were really loaded.
 */
using static Zorpa.SceneManager;

namespace Zorpa.Tests;

public sealed class SceneSwitchTests : ScreenTest
{
    /// <summary>
    /// Filled from the end of the constructor on, in order of loading, so the scene a test begins
    /// in is not part of it.
    /// </summary>
    private readonly List<string> _entered = [];

    public SceneSwitchTests()
    {
        // HomeScene and OstrelScene bring a component that reports them ready. InGameScene and
        // IntroScene are empty and wait until a test calls CompleteScenePrepare.
        var downloads = new Downloads();
        downloads.Add("scenes", [],
            Scene("OstrelScene", "<TitleBeginning/>"), Scene("InGameScene", ""), Scene("IntroScene", ""), Scene("HomeScene", "<ReadyAtOnce/>"),
            Scene("SkillPreviewScene", ""));
        downloads.End();
        UIManager.GenerateManager();
        Host.Scenes.Loaded += (scene, _) => _entered.Add(scene.Name);
    }

    [Fact]
    public void A_scene_comes_in_behind_its_cover_which_goes_when_the_scene_is_ready()
    {
        Assert.Equal(SceneLoadingState.COVER, State);
        var waiting = Host.Run(WaitEndLoading());
        LoadGameScene();
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.LOADING, 60));
        // The old scene is still there under the cover while the new one loads.
        Assert.Equal(("OstrelScene", "DEFAULTLoading"), (GetCurrentSceneName(), Open(UICanvasType.PAUSE)));

        Assert.True(Host.StepUntil(() => IsIngameScene, 60));
        // However long it takes, the cover stays until the scene is reported ready; 200 steps
        // stand for a slow one.
        Host.Step(200);
        Assert.Equal((SceneLoadingState.WAIT_SCENE_PREPARE, true), (State, LoadingManager.IsLoadingActive));

        CompleteScenePrepare();
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END, 60));
        Host.Step(2);
        Assert.Equal((false, false, ""), (waiting.IsRunning, LoadingManager.IsLoadingActive, Open(UICanvasType.PAUSE)));
    }

    [Fact]
    public void Of_several_scenes_asked_for_while_covering_only_the_last_one_is_loaded()
    {
        LoadGameScene();
        Host.Step(3);
        LoadIntroScene();
        LoadHomeScene(LoadingManager.LoadingFlag.OPENUI);
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END));
        Assert.Equal(["HomeScene"], _entered);
        // The flag of the last request counts too: OPENUI came with the home scene, not with the
        // first two.
        Assert.Equal((true, ""), (IsOpenedUIByLoading, Open(UICanvasType.PAUSE)));
    }

    [Fact]
    public void A_scene_asked_for_before_the_one_before_is_ready_follows_behind_the_same_cover()
    {
        LoadGameScene();
        Assert.True(Host.StepUntil(() => IsIngameScene));
        Host.Step(5);
        LoadIntroScene();
        Host.Step(2);
        // What the stage still has to say is not about the next scene.
        CompleteScenePrepare();
        // Also ends when the cover is gone, so that a switch that took the stage's late call for
        // its own fails in the next comparison and not by waiting.
        Assert.True(Host.StepUntil(() => IsIntroScene || Open(UICanvasType.PAUSE) == ""));
        Host.Step(60);
        Assert.Equal((SceneLoadingState.WAIT_SCENE_PREPARE, "DEFAULTLoading"), (State, Open(UICanvasType.PAUSE)));
        CompleteScenePrepare();
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END, 60));
    }

    [Fact]
    public void The_way_to_the_title_goes_on_whatever_it_ends()
    {
        LoadGameScene();
        Assert.True(Host.StepUntil(() => IsIngameScene));
        LoadOstrelScene();
        // Stops the routines that run on Util in the middle of the switch, which has to reach the
        // title all the same.
        Util.Instance.StopRoutines();
        // Taken before the switch, to see later that the title has replaced the old canvases while
        // the cover outlived them.
        var screens = Canvas(UICanvasType.UI);
        Assert.True(Host.StepUntil(() => IsOstrelScene));
        Host.Step();
        Assert.Equal((false, "DEFAULTLoading"), (screens.Exists(), Open(UICanvasType.PAUSE)));
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END, 60));
        LoadGameScene();
        Host.Step();
        Assert.Equal("DEFAULTLoading", Open(UICanvasType.PAUSE));
        // Inactive ones are counted as well, so a second cover made for the new canvases would be
        // noticed.
        Assert.Single(Host.Scenes.FindAll<DefaultLoading>(withInactive: true));
    }

    [Fact]
    public void A_missing_scene_is_told_and_leaves_the_player_where_he_is()
    {
        LoadScene("Nowhere", LoadingManager.LoadingFlag.DEFAULT);
        // No scene comes in that could report itself ready, so the switch has to end by itself and
        // take its cover away.
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END, 120));
        Assert.Equal(("OstrelScene", ""), (GetCurrentSceneName(), Open(UICanvasType.PAUSE)));
        Assert.Contains("\"Nowhere\"", Assert.Single(Logged));
    }

    [Fact]
    public void Who_is_at_home_or_on_the_way_there_is_not_brought_home_again()
    {
        LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.LOADING));
        // Asked on the way home, and again below at home. Had either request been taken up, OPENUI
        // would make IsOpenedUIByLoading true or _entered would hold two names.
        LoadHomeScene(LoadingManager.LoadingFlag.OPENUI, null);
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END));
        LoadHomeScene(LoadingManager.LoadingFlag.OPENUI, null);
        Assert.Equal((SceneLoadingState.END, false), (State, IsOpenedUIByLoading));
        Assert.Equal(["HomeScene"], _entered);
    }

    [Fact]
    public void A_preview_stands_beside_the_scene_without_a_switch()
    {
        LoadSkillPreviewScene();
        Assert.True(Host.StepUntil(() => _entered.Count > 0, 60));
        // COVER is the state from before any switch, so it shows that none was begun; the title
        // remains the current scene.
        Assert.Equal((SceneLoadingState.COVER, false, true), (State, IsSkillPreviewScene, IsOstrelScene));
    }

    [Fact]
    public void What_the_scene_before_waited_for_holds_up_nobody_in_the_next_one()
    {
        // Nothing hides this effect again, so the switch itself has to clear it away.
        LoadingManager.ShowServerConnectEffect();
        LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        Assert.True(Host.StepUntil(() => State == SceneLoadingState.END));
        Assert.Equal("", Open(UICanvasType.PAUSE));
    }

    private static (string, string) Scene(string name, string content) =>
        (name, $"<template name='{name}'><object name='Camera'><Camera/>{content}</object></template>");
}

/// <summary>A scene that needs no preparing.</summary>
public sealed class ReadyAtOnce : Component
{
    /// <summary>
    /// Lets the switch go on from WAIT_SCENE_PREPARE as soon as the scene starts.
    /// </summary>
    protected override void OnStarted() => CompleteScenePrepare();
}

/// <summary>Begins with new canvases.</summary>
public sealed class TitleBeginning : Component
{
    protected override void OnStarted()
    {
        // Reports ready before the canvases are replaced, so the cover is still up when that
        // happens and has to survive it.
        CompleteScenePrepare();
        UIManager.OnLoadIntro();
    }
}
