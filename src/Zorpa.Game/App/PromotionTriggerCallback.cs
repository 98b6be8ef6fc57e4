using VessaCorp.Skarn.Promotion;

namespace Zorpa;

/// <summary>Hears what became of a promotion, and follows the link that led the player into the game.</summary>
/// <param name="triggerCallback">Hears the same.</param>
public sealed class PromotionTriggerCallback(string id, TriggerCallback? triggerCallback) : TriggerCallback
{
    public string TriggerId => id;

    public void onTriggerMessage(int code, string message)
    {
        Debug.LogError($"{TriggerId} {code}: {message}");
        // Elsewhere it waits until the player comes home.
        if (SceneManager.IsHomeScene && !HomeButtons.IsBusy) DeepLinkManager.RunDeepLink(ZORPANative.Instance.getDeeplink());
        triggerCallback?.onTriggerMessage(code, message);
    }

    public void onTriggerError(int errorCode, string errorMessage)
    {
        Debug.LogError($"{TriggerId}({errorCode}): {errorMessage}");
        triggerCallback?.onTriggerError(errorCode, errorMessage);
    }
}
