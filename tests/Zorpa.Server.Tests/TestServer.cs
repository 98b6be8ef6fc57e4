/*
 * Runs a LocalServer for a test and hands out TestGame clients that talk to it. ReadContent
 * answers from Tables first and from the usual content otherwise, so tests can rely on fixed
 * prices and rewards. The constructor starts the server, Connect waits for its address, and LogIn
 * adds the sign-in and login that open a town. Time and Log belong to one server, while Tables and
 * Usual are shared by all. Dispose a server before another one signs in on the same file.
 */
using System.Collections.Concurrent;

namespace Zorpa.Backend.Tests;

/// <summary>A server with the game's real stages and a few tables of its own, and games that play on it.</summary>
internal sealed class TestServer : IAsyncDisposable
{
    /// <summary>The end of the second episode, of three cells. Only developers get there.</summary>
    public const int SmallStage = 30;

    /// <summary>
    /// An entry replaces the whole table of that name; rows are not merged with the usual ones. A
    /// shop row's item_id leads to item/item, a PACKAGE item to the rows with its package_Id, and a
    /// tier to item/market. The package box_in_itself lists itself beside 3 hammers, so following
    /// its rows without a limit would not end. Tests work out sums from these numbers: with
    /// hammer_1 at 400, 1000 coins become 600. The small stage has two builders, v, and a cell
    /// below and between them, a.
    /// </summary>
    private static readonly Dictionary<string, string> Tables = new()
    {
        ["item/item"] = """
            [{ "item_id": "coin", "item_type": "COIN" }, { "item_id": "ruby", "item_type": "RUBY" },
             { "item_id": "star", "item_type": "STAR" }, { "item_id": "churros", "item_type": "CHURROS" },
             { "item_id": "churros_time", "item_type": "TIMEITEM" }, { "item_id": "hammer", "item_type": "ITEM" },
             { "item_id": "plus3", "item_type": "ITEM" }, { "item_id": "plus3_time", "item_type": "TIMEITEM" },
             { "item_id": "ozzi_basic", "item_type": "CHARACTER" }, { "item_id": "photo_1", "item_type": "PHOTO" },
             { "item_id": "bench", "item_type": "DECO" }, { "item_id": "box", "item_type": "PACKAGE" },
             { "item_id": "box_in_itself", "item_type": "PACKAGE" },
             { "item_id": "basket", "item_type": "PACKAGE", "name": "#basket", "desc": "#basket_desc" },
             { "item_id": "item_con_bubble5", "item_type": "ITEM" }, { "item_id": "item_in_hammer", "item_type": "ITEM" }]
            """,
        ["item/package_item"] = """
            [{ "package_Id": "box", "item_id": "item_con_bubble5", "count": 1 },
             { "package_Id": "box", "item_id": "hammer", "count": 2 },
             { "package_Id": "basket", "item_id": "ruby", "count": 20 },
             { "package_Id": "basket", "item_id": "coin", "count": 200 },
             { "package_Id": "basket", "item_id": "hammer", "count": 2 },
             { "package_Id": "box_in_itself", "item_id": "box_in_itself", "count": 1 },
             { "package_Id": "box_in_itself", "item_id": "hammer", "count": 3 }]
            """,
        ["item/shop"] = """
            [{ "billing_id": "plus3_1", "item_id": "plus3", "count": 1, "sell_type": "coin", "sell_price": 300 },
             { "billing_id": "hammer_1", "item_id": "hammer", "count": 1, "sell_type": "coin", "sell_price": 400 },
             { "billing_id": "churros_1", "item_id": "churros", "count": 1, "sell_type": "coin", "sell_price": 400 },
             { "billing_id": "coins", "item_id": "coin", "count": 900, "bonus_count": 100, "sell_type": "ruby", "sell_price": 9 },
             { "billing_id": "ruby_10", "item_id": "ruby", "count": 10, "bonus_count": 2, "sell_type": "cash",
               "product_aos": "store.ruby", "tier": 2 },
             { "billing_id": "basket", "item_id": "basket", "count": 1, "sell_type": "cash", "product_aos": "store.basket" },
             { "billing_id": "coin_welcome", "item_id": "coin", "count": 500, "sell_type": "ruby", "sell_price": 5 },
             { "billing_id": "sale_picnic", "item_id": "hammer", "count": 1, "sell_type": "ruby", "sell_price": 5 },
             { "billing_id": "package_feast_1", "item_id": "hammer", "count": 1, "sell_type": "ruby", "sell_price": 5 },
             { "billing_id": "package_feast_2", "item_id": "hammer", "count": 1, "sell_type": "cash", "product_aos": "store.feast" },
             { "billing_id": "con_1", "item_id": "item_con_bubble5", "count": 1, "sell_type": "ruby", "sell_price": 9 },
             { "billing_id": "con_2", "item_id": "box", "count": 1, "sell_type": "ruby", "sell_price": 19 }]
            """,
        ["item/market"] = """
            [{ "tier": 1, "usd": "0.99", "krw": "1500" }, { "tier": 2, "usd": "1.99", "krw": "3000" }]
            """,
        ["stage/stage_slot"] = """
            [{ "stage_type": "main", "slot_type": "IN", "item_id": "hammer", "billing_id": "hammer_1", "order": 2 },
             { "stage_type": "main", "slot_type": "OUT", "item_id": "plus3", "billing_id": "plus3_1", "order": 1 },
             { "stage_type": "main", "slot_type": "OUT", "item_id": "bench", "order": 2 },
             { "stage_type": "extra", "slot_type": "OUT", "item_id": "hammer", "order": 1 }]
            """,
        ["stage/continue_item"] = """
            [{ "stage_type": "main", "game_mode": "main", "item_id": "item_con_bubble5", "count": 1, "fail_count": 1 },
             { "stage_type": "main", "game_mode": "main", "item_id": "box", "count": 1, "fail_count": 2 }]
            """,
        ["stage/clear_bonus_stage"] = """[{ "stage_type": "main", "difficulty": 0, "coin": 50, "star": 1 }]""",
        ["stage/clear_bonus_bubble"] = """
            [{ "bubble_type": "shooting_bubble", "coin": 10 }, { "bubble_type": "minibomb", "coin": 3 },
             { "bubble_type": "megabomb", "coin": 12 }]
            """,
        ["stage/stage_group"] = """
            [{ "stage_group_no": 1, "stage_type": "extra", "reward_id": "hammer", "reward_count": 1 },
             { "stage_group_no": 1, "stage_type": "main", "reward_id": "ruby", "reward_count": 10 },
             { "stage_group_no": 2, "stage_type": "main", "reward_id": "photo_1", "reward_count": 1 }]
            """,
        [$"stages/main/{SmallStage}"] = """{ "balance": {}, "goals": {}, "board": ["v   v", "  a"] }""",
    };

    /// <summary>
    /// Supplies the content that Tables lacks. It is static because ReadContent is, which can thus
    /// be used without a server.
    /// </summary>
    private static readonly ServerSettings Usual = new();

    private readonly LocalServer _server;

    /// <summary>
    /// Time and Log are set by their initializers before this body runs, so the settings can take
    /// them. A test that wants to find progress again on another server has to name a file.
    /// </summary>
    public TestServer(string? file = null, bool isForDevelopers = false)
    {
        _server = new LocalServer(new ServerSettings
        {
            File = file,
            Content = ReadContent,
            Time = Time,
            IsForDevelopers = isForDevelopers,
            BeginsInTown = true,
            Log = Log.Enqueue,
        });
        // A test may ask for a client right after this, since Connect awaits the address.
        _server.Start();
    }

    /// <summary>
    /// The server gets this clock, so a test can let a token expire or days go by without waiting.
    /// </summary>
    public MovableTime Time { get; } = new();
    /// <summary>
    /// The server may write while a test reads, possibly on another thread, hence a concurrent
    /// queue.
    /// </summary>
    public ConcurrentQueue<string> Log { get; } = [];

    /// <summary>
    /// The prefix is dropped for the lookup in Tables alone: nonassetbundles/item/item finds
    /// item/item. A name that is not there goes to the usual content unchanged, and a null from it
    /// is passed on.
    /// </summary>
    public static string? ReadContent(string name) =>
        Tables.GetValueOrDefault(name.Replace("nonassetbundles/", "", StringComparison.Ordinal)) ?? Usual.Content(name);

    /// <summary>Goes on to the next day on which something is so.</summary>
    public async Task PassDays(Func<Task<bool>> until)
    {
        // The question comes first, so no time passes if the answer is already yes. Otherwise the
        // clock moves on by 1440 minutes a turn, at most 40 times; if the answer is still no after
        // that, the assertion ends a loop that might run for ever.
        for (var days = 0; !await until(); days++)
        {
            Assert.True(days < 40, "That day never comes.");
            Time.PassMinutes(24 * 60);
        }
    }

    /// <param name="path">Leads away from the address that the game gets.</param>
    public async Task<TestGame> Connect(string path = "") => new(new Uri(await _server.Address, path));

    /// <summary>
    /// The order matters: SignIn puts the platform's token into the cookie, and api/login is asked
    /// with that cookie. The guest is the same at each call, so two logins on one server play the
    /// same town. For another player, use Connect and sign in with another request.
    /// </summary>
    public async Task<TestGame> LogIn()
    {
        var game = await Connect();
        await game.SignIn();
        await game.Ask<PB.Auth.PBLoginResponse>("api/login");
        return game;
    }

    /// <summary>
    /// This also frees the file, so that a server which was refused because of this one can sign in
    /// afterwards.
    /// </summary>
    public ValueTask DisposeAsync() => _server.DisposeAsync();
}
