using System.Collections;

namespace Zorpa;

/// <summary>Brings the player home to a screen that it opens before it goes.</summary>
[Later("opening that screen")]
public class OpenUILoading : DefaultLoading
{
    public const float DefaultWaitTime = 5;

    protected PrepareUIState _prepareUIState;

    /// <summary>Without a new screen the last one stays wanted.</summary>
    public override void Init(LoadingHash? options)
    {
        base.Init(options);
        if (options?.HasKey(LoadingHash.LOADING_TABLE_KEY_OPEN_UI) == true)
            _prepareUIState = options.GetValue<PrepareUIState>(LoadingHash.LOADING_TABLE_KEY_OPEN_UI);
    }

    /// <summary>A screen that it opened welcomes the player when it closes. Without one nobody else does.</summary>
    public override IEnumerator UncoverEnumerator()
    {
        yield return base.UncoverEnumerator();
        SceneManager.OpenedUICloseCallback();
    }
}
