/*
 * Writes sessions, purchases and other events to the Journal under one log name. Init notes a
 * session on its first call only, and each Host.Resumed notes another for as long as the singleton
 * lives.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Measures how often the game is played, and what is bought in it.</summary>
public sealed class TuneService : Singleton<TuneService>
{
    private const string Log = "tune";

    private bool _isInited;

    public void Init()
    {
        if (_isInited) return;
        _isInited = true;
        MeasureSession();
    }

    public void PurchaseEventMesure(OstrelBillingProductInfo? product)
    {
        // Before Init a purchase is dropped without a word, even one that lacks its product.
        if (!_isInited) return;
        if (product is null) Debug.LogError("A purchase without its product");
        else Tell("purchase", Revenue.Of(product), product.Currency);
    }

    public void BasicEventMesure(string eventName) => Tell(eventName);

    /// <summary>
    /// The event's name comes first, then one part per item: a "ruby" with quantity 5 becomes "ruby
    /// × 5".
    /// </summary>
    public void EventItemMesure(string eventName, params IEnumerable<TuneItem> items) =>
        Tell([eventName, .. items.Select(item => $"{item.Name} × {item.Quantity}")]);

    public TuneItem CreateTuneItem(string itemName, int quantity) => new(itemName, quantity);

    protected override void OnCreated() => Host.Resumed += MeasureSession;

    protected override void OnDestroyed()
    {
        // Otherwise the host would keep this object alive and go on calling it.
        Host.Resumed -= MeasureSession;
        base.OnDestroyed();
    }

    private void MeasureSession() => Tell("session");

    private void Tell(params IEnumerable<string> parts) => Host.Service<Journal>().Add(Log, parts);
}
