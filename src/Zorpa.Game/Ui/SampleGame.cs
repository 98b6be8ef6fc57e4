namespace Zorpa;

/// <summary>The game as the samples of all screens begin: somebody has signed in, and things have words and canvases.</summary>
public static class SampleGame
{
    /// <summary>Adds only what is missing, so a test keeps the player and the server that it made itself.</summary>
    public static void Begin()
    {
        Localizator.PreInit();
        if (!MasterData.AllDataLoaded()) MasterData.Initialize();
        AppDirector.Player ??= MakePlayer();
        UIManager.GenerateManager();
    }

    /// <summary>Opens a screen, and fills it with what its opening doesn't.</summary>
    public static T Show<T>(Action<T>? fill = null) where T : BaseUI
    {
        Begin();
        var screen = UIManager.ShowUI<T>()!;
        fill?.Invoke(screen);
        return screen;
    }

    public static T Say<T>(DialogueHash? message = null) where T : BaseDialogue
    {
        Begin();
        return Dialogue.Show<T>(message)!;
    }

    private static Player MakePlayer()
    {
        var player = new Player { InGameCharacterId = "wenri_basic", MaxStageNo = 11, NextMainStageNo = 12 };
        player.Wallet.SetChurros(4);
        player.Wallet.SetCoin(2450, 0);
        player.Wallet.SetRuby(180, 0);
        player.Wallet.SetStar(36);
        // No lesson comes between somebody and the screen to look at.
        player.LastCompleteSequenceTutorialId = int.MaxValue;
        player.CompletedSuddenlyTutorialIds.AddRange(MasterData.GetAllTutorials().Select(tutorial => tutorial.Id));
        return player;
    }
}
