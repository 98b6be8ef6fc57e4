using PB.Common;
using PB.Item;

namespace Zorpa;

/// <summary>
/// Buys something once. What got no answer may have been paid all the same: then only that request is sent again, which the
/// server knows by then.
/// </summary>
internal sealed class Purchase(CipherString path)
{
    /// <summary>The offer isn't what the server sells any more.</summary>
    private const int OfferChanged = 1808;

    private Action? _sendAgain;

    public required Action<PBPurchaseResponse> Bought { get; init; }

    /// <summary>Does what the buy button does.</summary>
    public required Action TryAgain { get; init; }

    public required Action AskForNewOffer { get; init; }

    /// <summary>The player doesn't want to see the new offer.</summary>
    public Action? GiveUp { get; init; }

    /// <summary>It wasn't bought, before the player hears why.</summary>
    public Action? Refused { get; init; }

    /// <summary>Tells the player why in words of its own; false where the usual ones will do.</summary>
    public Func<int, bool>? Explain { get; init; }

    public bool IsUnderWay => Server.IsUnderWay(path);

    /// <summary>Nobody knows whether it is paid.</summary>
    public bool IsUnanswered => _sendAgain is not null;

    public void Send(Message request)
    {
        if (_sendAgain is { } sendAgain) sendAgain();
        else Server.Report<PBPurchaseResponse, PBValidationResponse>(path, request, OnBought, OnRefused);
    }

    /// <summary>Something else is for sale now.</summary>
    public void Forget() => _sendAgain = null;

    private void OnBought(PBPurchaseResponse reply)
    {
        _sendAgain = null;
        Bought(reply);
    }

    private void OnRefused(PBValidationResponse refusal, Action sendAgain)
    {
        _sendAgain = refusal.ErrorCode == 0 ? sendAgain : null;
        Refused?.Invoke();
        switch (refusal.ErrorCode)
        {
            case 0:
                Dialogue.Show<ImagePopup>(Dialogue.TryAgain(PBExtension.ConnectFail), TryAgain);
                break;
            case OfferChanged:
                Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_data_error"), AskForNewOffer, GiveUp);
                break;
            case var code when Explain?.Invoke(code) != true:
                Dialogue.Show<ImagePopup>(Dialogue.BadNews(new PBFailResponse { ErrorCode = refusal.ErrorCode }.ToErrorMessage()));
                break;
        }
    }
}
