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
        if (member.IsGuest || members.Holder(ask.Token) is not { IsGuest: true } guest) return members.Admit(member);
        if (!MoveIn(guest, member, request.Choice)) return new PBSignInResponse { UserKey = member.Key };
        var reply = members.Admit(member);
        reply.HasGuestMoved = true;
        return reply;
    });

    public PBSignInResponse Renew(Ask ask) => members.Renew(ask.Token);

    private Member Register(PBSignInRequest request) => request switch
    {
        { ProviderKey: "" } or { Provider: not (PBProvider.ProviderGuest or PBProvider.ProviderFacebook or PBProvider.ProviderVessa) } =>
            throw new Refusal(ErrorCode.ProviderUnknown, $"Nobody signs in with {request.Provider}."),
        { Provider: PBProvider.ProviderGuest, IsNewGuest: false } => throw new Refusal(ErrorCode.GuestGone, "There is no such guest any more."),
        _ => members.Add(request.Provider, request.ProviderKey),
    };

    /// <summary>False as long as it is undecided which of two towns stays.</summary>
    private bool MoveIn(Member guest, Member member, PBTownChoice choice)
    {
        if (accounts.Has(guest.Uid))
        {
            if (!accounts.Has(member.Uid)) choice = PBTownChoice.TownOfGuest;
            if (choice == PBTownChoice.TownUndecided) return false;
            if (choice == PBTownChoice.TownOfGuest) members.Move(member, guest.Uid);
        }
        members.Remove(guest);
        foreach (var uid in new[] { guest.Uid, member.Uid }) accounts.Leave(uid);
        return true;
    }
}
