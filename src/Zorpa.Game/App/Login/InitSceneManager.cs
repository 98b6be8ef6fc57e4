namespace Zorpa;

/// <summary>Begins the game where developers sign in.</summary>
public sealed class InitSceneManager : Component
{
    protected override void OnStarted() => SceneManager.LoadLoginScene();
}
