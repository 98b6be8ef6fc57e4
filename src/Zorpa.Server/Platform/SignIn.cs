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
        if (member.IsGuest || members.Find(PBProvider.ProviderGuest, request.GuestKey) is not { } guest) return members.Admit(member);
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

    /// <summary>
    /// From now on both play the same town, so that the guest's secret still opens it should this answer get lost. False as long
    /// as it is undecided which of two towns stays.
    /// </summary>
    private bool MoveIn(Member guest, Member member, PBTownChoice choice)
    {
        if (guest.Uid == member.Uid) return true;
        if (!accounts.Has(guest.Uid)) choice = PBTownChoice.TownOfAccount;
        else if (!accounts.Has(member.Uid)) choice = PBTownChoice.TownOfGuest;
        if (choice == PBTownChoice.TownUndecided) return false;
        var (stayer, mover) = choice == PBTownChoice.TownOfGuest ? (guest, member) : (member, guest);
        members.Move(mover, stayer.Uid);
        accounts.Leave(mover.Uid);
        return true;
    }
}
