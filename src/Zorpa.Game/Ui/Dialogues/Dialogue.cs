using System.Numerics;

namespace Zorpa;

/// <summary>Messages that lie above every screen. There is one box of each kind, which is shown again and again.</summary>
public static partial class Dialogue
{
    private static readonly Dictionary<Type, string> DialoguePrefabPath = new()
    {
        [typeof(BaseDialogue)] = "Dialogue/Default Dialogue",
        [typeof(MessageDialogue)] = "Dialogue/Message Dialogue",
        [typeof(CheckPurchaseDialogue)] = "Dialogue/Purchase Dialogue",
        [typeof(MigrationDialogue)] = "Dialogue/Migration Dialogue",
        [typeof(WarningDialogue)] = "Dialogue/Warning Dialogue",
        [typeof(DataMigrationDialogue)] = "Dialogue/DataMigration Dialogue",
        [typeof(ResourceConfirmDialogue)] = "Dialogue/Resource Confirm Dialogue",
        [typeof(SpaceWarningDialogue)] = "Dialogue/Space Warning Dialogue",
        [typeof(ImagePopup)] = "Dialogue/Image Popup",
    };

    private static State Current => Host.Current.Service<State>();

    /// <summary>Options from keys and values by turns.</summary>
    public static DialogueHash? Table(params object?[] keysAndValues) => OptionTable.From<DialogueHash>(keysAndValues);

    /// <summary>
    /// Replaces what the box of this kind says, when it is open already. Null when it can't be seen; then the log tells.
    /// </summary>
    public static T? Show<T>(DialogueHash? table, Action? okCallback = null, Action? cancelCallback = null) where T : BaseDialogue
    {
        if (Prepare<T>() is not { } dialogue)
        {
            Host.Current.Log.Warning(null, $"{typeof(T).Name}: {table?.GetValue(DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION)}");
            return null;
        }
        UIManager.EnableTouchCanvasGroup();
        dialogue.Object.SetParent(Current.Canvas, keepWorld: false);
        dialogue.Transform.LocalScale = Vector3.One;
        dialogue.Object.IsActive = true;
        dialogue.Object.SiblingIndex = int.MaxValue;
        dialogue.Init(table ?? [], okCallback, cancelCallback);
        return dialogue;
    }

    /// <summary>For what has to be answered even while a cover hides a change of scene.</summary>
    public static T? ShowAboveCovers<T>(DialogueHash? table, Action? okCallback = null, Action? cancelCallback = null) where T : BaseDialogue
    {
        var dialogue = Show<T>(table, okCallback, cancelCallback);
        if (dialogue.Exists()) UIManager.PutUIToCanvas(UICanvasType.PAUSE, dialogue.Object);
        return dialogue;
    }

    public static void Close<T>() where T : BaseDialogue
    {
        if (Current.Dialogues.TryGetValue(typeof(T), out var dialogue)) Close(dialogue);
    }

    /// <summary>Without a sound or a word to whoever showed it.</summary>
    public static void Close(BaseDialogue dialogue)
    {
        if (dialogue.Exists()) UIManager.FadeAway(dialogue.Object);
    }

    /// <summary>Canvases go with their manager. Something may have to be said before there is one.</summary>
    public static void RefreshCanvas()
    {
        if (Current.Canvas.Exists()) return;
        UIManager.GenerateManager();
        Current.Canvas = UIManager.GetCanvasTransform(UICanvasType.ON_UI);
    }

    /// <summary>Most messages are about something that went wrong, so nothing that goes wrong here may hide them.</summary>
    private static T? Prepare<T>() where T : BaseDialogue
    {
        try
        {
            RefreshCanvas();
            return Load<T>();
        }
        catch (Exception error)
        {
            Host.Current.Log.Error(null, error);
            return null;
        }
    }

    private static T? Load<T>() where T : BaseDialogue
    {
        var dialogues = Current.Dialogues;
        // It went with its canvas when a scene began.
        if (dialogues.TryGetValue(typeof(T), out var known) && known.Exists()) return (T)known;
        if (!DialoguePrefabPath.TryGetValue(typeof(T), out var path)) return null;
        if (QuentaResources.GetResourceInstance(path)?.Get<T>() is not { } dialogue) return null;
        dialogue.Object.IsActive = false;
        dialogues[typeof(T)] = dialogue;
        return dialogue;
    }

    private sealed class State
    {
        public SceneObject? Canvas { get; set; }
        public Dictionary<Type, BaseDialogue> Dialogues { get; } = [];
    }
}
