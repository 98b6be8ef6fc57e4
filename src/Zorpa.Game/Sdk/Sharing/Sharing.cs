using System.Collections;
using VessaCorp.Skarn.Sharing;
using Phase = VessaCorp.Skarn.Sharing.Phase;

namespace Zorpa;

/// <summary>Hands something to other programs.</summary>
public static class Sharing
{
    private const float Pause = 0.5f;

    private static Latest Current => Host.Current.Service<Latest>();

    /// <summary>
    /// Ends with whoever shares, and when somebody shares again. Either of text and picture can be empty. What goes wrong is
    /// told in the log; the player sees that nothing is there.
    /// </summary>
    public static void Share(string text, string file, Component owner)
    {
        Current.Routine?.Stop();
        var component = new ShareComponent();
        try
        {
            component.Initialize(ZORPAConst.APP_ID, Phase.Release);
            var service = (OSService)component;
            var dispatcher = (OSEventDispatcher)service;
            using var request = new OSRequest();
            if (text != "") request.SetText(text);
            if (file != "") request.SetFilePath(file);
            ((OSEvent)service).SetIOSEventFinishedCallback((_, _) => dispatcher.Dispose());
            service.Share(request);
            Current.Routine = owner.Run(Pump(component, dispatcher));
        }
        catch (Exception error)
        {
            component.Dispose();
            Host.Current.Log.Error(owner, error);
        }
    }

    private static IEnumerator Pump(ShareComponent component, OSEventDispatcher dispatcher)
    {
        try
        {
            while (dispatcher.Dispatch()) yield return Wait.RealSeconds(Pause);
        }
        finally
        {
            component.Dispose();
        }
    }

    private sealed class Latest
    {
        public Routine? Routine { get; set; }
    }
}
