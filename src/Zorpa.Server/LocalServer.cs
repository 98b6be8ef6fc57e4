using System.Net;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Zorpa.Backend;

/// <summary>The game's server on this machine, for those alone who were given its address.</summary>
public sealed class LocalServer(ServerSettings settings) : IAsyncDisposable
{
    /// <summary>Far above anything that the game has to say.</summary>
    private const int LargestBody = 1 << 20;

    /// <summary>
    /// Begins every path. Web pages and other people's programs can reach the port, too, and would be logged in as the player.
    /// </summary>
    private readonly PathString _secret = $"/{RandomNumberGenerator.GetHexString(32, lowercase: true)}";

    private readonly TaskCompletionSource<Uri> _address = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private ProgressFile? _progress;
    private Task<WebApplication>? _start;

    /// <summary>Where it answers, once it does.</summary>
    public Task<Uri> Address => _address.Task;

    /// <summary>Starts in the background, on a port that is free.</summary>
    public void Start() => _start ??= Task.Run(Open);

    public async ValueTask DisposeAsync()
    {
        if (_start is null) return;
        await ((Task)_start).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (_start.IsCompletedSuccessfully)
            await using (var app = await _start.ConfigureAwait(false)) await app.StopAsync().ConfigureAwait(false);
        _progress?.Dispose();
    }

    private async Task<WebApplication> Open()
    {
        try
        {
            var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
            builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
            {
                options.Listen(IPAddress.Loopback, 0);
                options.Limits.MaxRequestBodySize = LargestBody;
            });
            builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, ProgramLifetime>();
            var app = builder.Build();
            Connect(app);
            await app.StartAsync().ConfigureAwait(false);
            _address.SetResult(new Uri($"{app.Urls.First()}{_secret}/"));
            return app;
        }
        catch (Exception error)
        {
            settings.Log($"Error: The server can't start: {error.Message}");
            _address.SetException(error);
            throw;
        }
    }

    private void Connect(WebApplication app)
    {
        _progress = new ProgressFile(settings.File, settings.Log);
        var (accounts, members) = (new Accounts(_progress, settings.BeginsInTown ? NewAccount.CreateInTown : NewAccount.Create), new Members(_progress, settings.Time));
        var (sessions, tables) = (new Sessions(), new Tables(settings.Content));
        var exchange = new Exchange(settings, accounts, sessions, tables);
        var offer = new Offer(settings.ContentFolder);
        var (login, signIn) = (new Login(members, accounts, sessions), new SignIn(_progress, members, accounts));
        var routes = Routes.All(settings, tables, offer, accounts, login, signIn);
        app.Map(_secret, (IApplicationBuilder inside) => inside.UseRouting().UseEndpoints(paths =>
        {
            foreach (var route in routes) paths.MapPost(route.Path, context => exchange.Answer(context, route));
            paths.MapGet($"{Offer.Path}/{{**name}}", offer.Send);
            paths.MapFallback("{**path}", exchange.AnswerNobody);
        }));
    }

    /// <summary>The program decides when to end, so the server leaves Ctrl+C alone.</summary>
    private sealed class ProgramLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
