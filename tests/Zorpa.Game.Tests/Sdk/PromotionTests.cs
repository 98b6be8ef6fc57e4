/*
 * Checks the start of promotions, the pages they open and the way their answers travel.
 * QuentaSKARN.Init starts them and Trigger asks for what is placed somewhere, while
 * PromotionManager.PageOpened tells which page came. CallbackRouter keeps callbacks under numbered
 * keys and hands them the JSON messages that name their key. What the tests hear is gathered in
 * _heard, in order.
 */
using VessaCorp.Skarn.Promotion;

namespace Zorpa.Tests;

/// <summary>Whether promotions can start or not, the game goes on.</summary>
public sealed class PromotionTests : LocalServerTest
{
    private readonly List<string> _heard = [];

    [Theory]
    [InlineData(false, "started", "Terms")]
    [InlineData(true, "started")]
    public void A_start_ends_and_channels_open_what_is_placed_there(bool isBroken, params string[] expected)
    {
        // A start that fails with -7 still calls "started", so the game can go on, but no page
        // opens afterwards.
        if (isBroken) Host.Storage.Write("platform.json", """{ "failures": { "PromotionManager.initialize": -7 } }"""u8);
        UIManager.GenerateManager();
        Enter("Home");
        PromotionManager.PageOpened += (page, _) => _heard.Add(page);
        QuentaSKARN.OnSuccessInitializePromotionCallback += () => _heard.Add("started");
        // Before Init nothing may open: a page here would put "Terms" ahead of "started".
        QuentaSKARN.Trigger(QuentaSKARN.Placement.Terms);
        QuentaSKARN.Init();
        Assert.True(Host.StepUntil(() => _heard.Count > 0, 10));
        // Nothing is expected from this placement, so "Terms" below is the one page heard.
        QuentaSKARN.Trigger(QuentaSKARN.Placement.Start);
        QuentaSKARN.Trigger(QuentaSKARN.Placement.Terms);
        Host.Step(3);
        Assert.Equal(expected, _heard);
        Assert.Equal(!isBroken, UIManager.IsActivated<HomeWebViewPopup>());
    }

    [Fact]
    public void A_slow_start_reaches_the_scene_that_is_there_by_then()
    {
        Enter(Scene.OSTREL_SCENE);
        QuentaSKARN.OnSuccessInitializePromotionCallback += () => _heard.Add("started");
        QuentaSKARN.Init();
        // The scene changes between Init and its answer, so the callback must not hang on the
        // scene in which it was asked for.
        Enter(Scene.HOME_SCENE);
        Assert.True(Host.StepUntil(() => _heard.Count > 0, 10));
    }

    [Fact]
    public void A_promotion_leaves_the_link_into_the_game_to_the_town_which_gets_it_once()
    {
        using var host = new Host(Host.Settings with { Link = "zorpa://Album" });
        var callback = new PromotionTriggerCallback("Start", new Listener(_heard));
        // Neither an error nor a message may use up the link. The first getDeeplink below still
        // gets it, and the second gets empty text.
        callback.onTriggerError(3, "no");
        callback.onTriggerMessage(0, "");
        Assert.Equal("zorpa://Album", ZORPANative.Instance.getDeeplink());
        Assert.Equal("", ZORPANative.Instance.getDeeplink());
        Assert.Equal(["3 no", "message"], _heard);
    }

    [Fact]
    public void Answers_find_their_callback_until_it_is_removed()
    {
        // Null is refused with -1 and takes no key, so the first real callback gets 0.
        Assert.Equal(-1, CallbackRouter.registerCallback(null));
        Assert.Equal(0, CallbackRouter.registerCallback(new Listener(_heard)));
        Assert.Equal(1, CallbackRouter.registerCallback(new Listener(_heard)));
        var router = Host.Scenes.FindNamed("VessaCorpSkarnPromotionSDK")!.Need<CallbackRouter>();
        router.sendTriggerErrorMessage("""{ "key": 1, "code": 3, "message": "no" }""");
        // Key 7 was not registered and "{}" names none, and both messages are dropped. A missing
        // key must not count as 0, or the listener there would add "message".
        router.sendTriggerMessageMessage("""{ "key": 7 }""");
        router.sendTriggerMessageMessage("{}");
        router.sendRemoveCallbackMessage("""{ "key": 1 }""");
        router.sendTriggerErrorMessage("""{ "key": 1, "code": 3, "message": "no" }""");
        Assert.Equal(["3 no"], _heard);
        // Key 0 holds a TriggerCallback, which is not the kind of callback that an initialize
        // message needs.
        Assert.Throws<InvalidCastException>(() => router.sendInitializeSuccessMessage("""{ "key": 0 }"""));
    }

    private sealed class Listener(List<string> heard) : TriggerCallback
    {
        public void onTriggerMessage(int code, string message) => heard.Add("message");
        public void onTriggerError(int errorCode, string errorMessage) => heard.Add($"{errorCode} {errorMessage}");
    }
}
