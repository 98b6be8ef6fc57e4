using Google.Protobuf;
using Microsoft.AspNetCore.Http;
using PB.Common;

namespace Zorpa.Backend;

/// <summary>Takes requests one after the other and gives each to the route that answers it.</summary>
internal sealed class Exchange(ServerSettings settings, Accounts accounts, Sessions sessions, Tables tables)
{
    /// <summary>Somebody who was asked "Try again?" may do other things first.</summary>
    private const int MostAnswers = 16;

    private readonly Lock _turn = new();

    public async Task Answer(HttpContext context, Route route)
    {
        using var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body).ConfigureAwait(false);
        var reply = Answer(new Ask(context.Request, body.ToArray()), route);
        await reply.Send(context.Response).ConfigureAwait(false);
    }

    public Task AnswerNobody(HttpContext context) =>
        Refuse(context.Request.Path, new Refusal(ErrorCode.BadRequest, "Nobody answers here.")).Send(context.Response);

    private Reply Answer(Ask ask, Route route)
    {
        try
        {
            lock (_turn) return AnswerAnybody(ask, route);
        }
        catch (Refusal refusal)
        {
            return Refuse(ask.Path, refusal, route.HasTypedRefusals && refusal.Code != ErrorCode.BadRequest);
        }
        catch (Exception error)
        {
            settings.Log($"Error: Server, {ask.Path}: {error}");
            return new Reply(StatusCodes.Status500InternalServerError, []);
        }
    }

    private Reply AnswerAnybody(Ask ask, Route route)
    {
        if (route.IsForAll) return Reply.Ok(route.Answer(Enter("", NewAccount.Create()), ask).ToByteArray());
        if ((route.Proves is { } prove ? prove(ask) : FindPlayer(ask)) is not { } uid) return Reply.Unauthorized;
        return route.IsLogin ? LogIn(ask, route, uid) : Reply.Ok(accounts.Change(uid, account => AnswerOnce(ask, route, Enter(uid, account))));
    }

    /// <summary>Whoever plays a town that is gone since has to log in again, or would begin a new one unawares.</summary>
    private string? FindPlayer(Ask ask) => sessions.Find(ask.Cookie) is { } uid && accounts.Has(uid) ? uid : null;

    private Reply LogIn(Ask ask, Route route, string uid)
    {
        var answer = accounts.Change(uid, account =>
        {
            // Nobody asks again for what came before a login, but a clock that was set back gives out the same trids once more.
            account.KeptAnswers.Clear();
            return route.Answer(Enter(uid, account), ask);
        });
        return Reply.Ok(answer.ToByteArray()) with { Cookie = sessions.Open(uid) };
    }

    /// <summary>What was done for a request is not done again for its next attempt.</summary>
    private static byte[] AnswerOnce(Ask ask, Route route, Player player)
    {
        var account = player.Account;
        if (ask.Trid == "") return route.Answer(player, ask).ToByteArray();
        if (account.KeptAnswers.FirstOrDefault(kept => (kept.Trid, kept.Path) == (ask.Trid, ask.Path)) is { } known)
            return known.Body.ToByteArray();

        var before = account.Clone();
        var answer = route.Answer(player, ask).ToByteArray();
        if (account.Equals(before)) return answer;
        if (account.KeptAnswers.Count == MostAnswers) account.KeptAnswers.RemoveAt(0);
        account.KeptAnswers.Add(new KeptAnswer { Path = ask.Path, Trid = ask.Trid, Body = ByteString.CopyFrom(answer) });
        return answer;
    }

    private Player Enter(string uid, Account account) => new(uid, account, tables, settings.Time.GetUtcNow());

    private Reply Refuse(string path, Refusal refusal, bool isTyped = false)
    {
        settings.Log($"Warning: Server, {path}: {refusal.Message}");
        var (code, time) = ((int)refusal.Code, settings.Time.GetUtcNow().ToUnixTimeMilliseconds());
        return isTyped
            ? new Reply(StatusCodes.Status206PartialContent,
                new PBValidationResponse { ErrorCode = code, ErrorMessage = refusal.Message, TimeStamp = time }.ToByteArray())
            : new Reply(StatusCodes.Status400BadRequest,
                new PBFailResponse { ErrorCode = code, ErrorMessage = refusal.Message, TimeStamp = time }.ToByteArray());
    }
}
