using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Lets people in. A guest who takes an account moves into it, with the town.</summary>
internal sealed class SignIn(ProgressFile file, Members members, Accounts accounts)
{
    public PBSignInResponse Enter(Ask ask) => file.Change(_ =>
    {
        var request = ask.Read<PBSignInRequest>();
        var member = members.Find(request.Provider, request.ProviderKey) ?? Register(request);
        if (request.HasTown) accounts.Change(member.Uid, _ => true);
        var isHome = member.IsGuest || members.Holder(ask.Token) is not { } former || former == member || MoveIn(former, member, request.Choice);
        return isHome ? members.Admit(member) : new PBSignInResponse { UserKey = member.Key };
    });

    public PBSignInResponse Renew(Ask ask) => members.Renew(ask.Token);

    private Member Register(PBSignInRequest request) => request switch
    {
        { ProviderKey: "" } or { Provider: not (PBProvider.ProviderGuest or PBProvider.ProviderFacebook or PBProvider.ProviderVessa) } =>
            throw new Refusal(ErrorCode.ProviderUnknown, $"Nobody signs in with {request.Provider}."),
        { Provider: PBProvider.ProviderGuest, IsNewGuest: false } => throw new Refusal(ErrorCode.GuestGone, "There is no such guest any more."),
        _ => members.Add(request.Provider, request.ProviderKey),
    };

    /// <summary>False as long as it is undecided which of two towns stays. Whoever is no guest keeps the former account, too.</summary>
    private bool MoveIn(Member former, Member member, PBTownChoice choice)
    {
        var (hasTown, bringsTown) = (accounts.Has(member.Uid), accounts.Has(former.Uid) && former.Uid != member.Uid);
        if (bringsTown && hasTown && former.IsGuest && choice == PBTownChoice.TownUndecided) return false;
        if (bringsTown && (!hasTown || (former.IsGuest && choice == PBTownChoice.TownOfGuest))) members.Move(member, former.Uid);
        if (former.IsGuest) members.Remove(former);
        foreach (var uid in new[] { former.Uid, member.Uid }) accounts.Leave(uid);
        return true;
    }
}
