/*
 * Gathers events and hands them to the Journal under the name "analytics". Send passes an event on
 * at once, while an EventQueue holds its events until somebody calls Flush, and until then they
 * are in memory only. Each queue sends under its own kind, which becomes the first part of the
 * line.
 */
using System.Collections.Concurrent;

namespace Zorpa.Sdk;

/// <summary>Events about what players do. Who wants to count them finds them in logs/analytics.log.</summary>
internal sealed class Analytics
{
    private readonly Journal _journal = Host.Current.Service<Journal>();

    public Analytics() => (Customized, Sequential, PresentsSent, PresentsReceived) =
        (new(this, "customized"), new(this, "sequential"), new(this, "present sent"), new(this, "present received"));

    public int UserState { get; set; }

    public EventQueue Customized { get; }
    public EventQueue Sequential { get; }
    public EventQueue PresentsSent { get; }
    public EventQueue PresentsReceived { get; }

    public void Send(string kind, params IEnumerable<string> parts) => _journal.Add("analytics", [kind, .. parts]);

    internal sealed class EventQueue(Analytics analytics, string kind)
    {
        private readonly ConcurrentQueue<string[]> _events = new();

        public void Add(string[] parts) => _events.Enqueue(parts);

        /// <summary>
        /// Takes events out one at a time, oldest first, so two flushes at once can't send the same
        /// event twice.
        /// </summary>
        public void Flush()
        {
            while (_events.TryDequeue(out var parts)) analytics.Send(kind, parts);
        }
    }
}
