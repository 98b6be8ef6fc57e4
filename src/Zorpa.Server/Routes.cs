/*
 * Pairs the paths of requests with the handlers that answer them. All first builds the handlers
 * that need settings, tables or one another, then names their methods in one array, next to static
 * methods that need no instance. A route can also carry marks: IsForAll, IsLogin,
 * HasTypedRefusals, or Proves, a function that works on the request. Parts of a path in braces,
 * such as {eventNo}, stand for values that differ between requests. One more route joins the list
 * only for developers.
 */
namespace Zorpa.Backend;

/// <summary>Everything that the game can ask, with who answers it: a line here, and a method among those of its topic.</summary>
internal static class Routes
{
    /// <summary>
    /// Each call builds its own handlers, so two lists share only what was passed in. Within one
    /// list, routes that name the same object, such as both of rounds, also share whatever it
    /// keeps.
    /// </summary>
    public static IEnumerable<Route> All(ServerSettings settings, Tables tables, Offer offer, Accounts accounts, Login login, SignIn signIn)
    {
        // One Stages goes to catalog, data, rounds and continues, so it has to be built before
        // them.
        var stages = new Stages(settings.Content);
        // Answers api/content/check itself, and is handed on to ranking and extraStages, which
        // therefore work with the same catalog.
        var catalog = new Catalog(stages, new Gachas(tables));
        var data = new StageData(stages);
        var rounds = new Rounds(stages, tables, settings.IsForDevelopers);
        // Serves two routes: api/shop/continue/info tells about continuing, and api/game/continue
        // buys it.
        var continues = new Continues(stages, tables);
        // Not to be mixed up with the parameter offer: offers answers the two shop infos, offer
        // the resource list.
        var offers = new Offers(tables);
        var ranking = new Ranking(catalog);
        // Answers only the two paths under platform/friends. Those under api/friend go to ranking
        // and Invitations.
        var friends = new Friends(login, accounts, settings.Time);
        var notices = new Notices(settings);
        var store = new Store(tables);
        var extraStages = new ExtraStages(catalog);
        // A lambda that starts with (_, ask) drops the first argument, because its handler takes
        // the request alone; the others are named directly and get both. The path of
        // Orders.Deliver comes from Orders.Callback, so it is changed there and not here.
        Route[] routes =
        [
            new("platform/signin", (_, ask) => signIn.Enter(ask)) { IsForAll = true },
            new("platform/refresh", (_, ask) => signIn.Renew(ask)) { IsForAll = true },
            new("api/login", login.Welcome) { Proves = login.Holder, IsLogin = true },
            new("api/check/facebook", Login.Facebook) { IsForAll = true },
            new("api/authorize", login.Authorize) { Proves = login.Owner },
            new("api/migrate", login.Thank) { Proves = login.Linker },
            new("api/userinfo", login.Describe),
            new("api/ban", Login.Ban),
            new("api/content/check", catalog.News),
            new("api/userContent/check", Home.Contents),
            new("api/resource/list/{device}/{version}", offer.Tell),
            new("api/home/info", Home.Info),
            new("api/churros", Home.Churros),
            new("api/user/balance", Home.Balance),
            new("api/push", Home.Push),
            new("api/character/ingame", Characters.Choose),
            new("api/tutorial/complete", Lessons.Complete),
            new("api/deco/setting", Decorations.Place),
            new("api/deco/buy", Decorations.Buy),
            new("api/mission/clear", Missions.Clear),
            new("api/mission/remain", Missions.Claim),
            new("api/stage/balance/{type}/{number}", data.Balance),
            new("api/stage/{type}/{number}", data.Map),
            new("api/photo/photoset/reward/v1.0.4", Photos.Reward),
            new("api/game/gamestart", rounds.Start) { HasTypedRefusals = true },
            new("api/game/gameend", rounds.End),
            new("api/game/continue", continues.Buy) { HasTypedRefusals = true },
            new("api/game/useitem", ItemUse.Report),
            new("api/shop/outgame/info", offers.BeforeStage),
            new("api/shop/ingame/info", offers.InStage) { HasTypedRefusals = true },
            new("api/shop/continue/info", continues.Info) { HasTypedRefusals = true },
            new("api/shop/purchase", Purchases.Buy) { HasTypedRefusals = true },
            new("api/shopEvent/purchase", Purchases.BuySpecial) { HasTypedRefusals = true },
            new("api/event/salespopup/purchase/{eventNo}/{seq}", Purchases.BuyOnSale),
            new("api/event/popup/reward/{eventNo}", Events.TakePresent),
            new("api/event/stamp/reward/{eventNo}/{seq}", Events.TakeStampReward),
            new("api/event/stamp/accept/{eventNo}", Events.HandInCard),
            new("api/event/achievement/reward/{eventNo}/{seq}", Events.TakeAchievementReward),
            new("api/event/jewelbox/reward/{eventNo}/{seq}", Events.OpenJewelBox),
            new("api/event/gostop/reward/{eventNo}/{seq}", Events.StopClimb),
            new("api/event/limitreward/{eventNo}", Events.LookIntoPalace),
            new("api/extrastage/open", extraStages.Open) { HasTypedRefusals = true },
            new("api/extrastage/list", extraStages.List) { HasTypedRefusals = true },
            new("api/extrastage/reward", extraStages.TakeReward) { HasTypedRefusals = true },
            new("api/event/gacha", Gacha.Call),
            new("api/event/gacha/brenix", Gacha.Note),
            new("api/friend/get_my_rank", ranking.Own),
            new("api/friend/friendlist_with_send_mark", ranking.Receivers),
            new("api/friend/friendlist_with_request_mark", ranking.Givers),
            new("api/churros/send", Churros.Send),
            new("api/churros/request", Churros.Request),
            new("api/friend/getnonplayingfriends", Invitations.List),
            new("api/friend/recommend", Invitations.Recommend),
            new("api/friend/invite", Invitations.Invite),
            new("api/letterbox/list", Letters.List),
            new("api/letterbox/newmark", Letters.HasNew),
            new("api/letterbox/receive/{number}", Letters.Receive),
            new("api/letterbox/receive/all/v1.0.4", Letters.ReceiveAll),
            new("platform/friends", (_, ask) => friends.List(ask)) { IsForAll = true },
            new("platform/friends/post", (_, ask) => friends.Post(ask)) { IsForAll = true },
            new("platform/notices", notices.Tell) { IsForAll = true },
            new("api/shop/purchase/reserve", Orders.Reserve) { Proves = login.Buyer },
            new(Orders.Callback, Orders.Deliver) { Proves = Orders.PlayerOf },
            new("platform/products", store.Describe) { IsForAll = true },
            new("platform/promotions", notices.Promote) { IsForAll = true },
        ];
        // The route test/login takes the uid straight from the request, so it must stay behind
        // this setting. It shares login.Welcome and IsLogin with api/login and differs in Proves,
        // which there is login.Holder. Append leaves the array as it is and returns a sequence
        // with the extra route at its end.
        return settings.IsForDevelopers
            ? routes.Append(new("test/login", login.Welcome) { Proves = ask => ask.Text("uid"), IsLogin = true })
            : routes;
    }
}
