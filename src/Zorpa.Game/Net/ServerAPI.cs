namespace Zorpa;

/// <summary>The addresses of everything that the game asks its server for, below the API root.</summary>
public static partial class ServerAPI
{
    public static readonly CipherString LOGIN = new("test/login");
    public static readonly CipherString LOGIN_BY_TOKEN = new("api/login");
    public static readonly CipherString RESET = new("test/reset");
    public static readonly CipherString SOFT_RESET = new("test/softReset");
    public static readonly CipherString SIGN_UP = new("api/signup/");
    public static readonly CipherString USER_INFO = new("api/userinfo/");
    public static readonly CipherString MIGRATE = new("api/migrate/");
    public static readonly CipherString BAN = new("api/ban");
    public static readonly CipherString AUTHORIZE = new("api/authorize");
    public static readonly CipherString FACEBOOK_ON = new("api/check/facebook");
    public static readonly CipherString RESOURCE = new($"api/resource/list/Android/{BuildSetting.Version}");
    public static readonly CipherString HOME_INFO = new("api/home/info");
    public static readonly CipherString EXTRA_STAGE_LIST = new("api/extrastage/list");
    public static readonly CipherString EXTRA_STAGE_OPEN = new("api/extrastage/open");
    public static readonly CipherString EXTRA_STAGE_GAUGE_REWARD = new("api/extrastage/reward");
    public static readonly CipherString DECO_BUY = new("api/deco/buy");
    public static readonly CipherString DECO_PLACE = new("api/deco/setting/");
    public static readonly CipherString CHURROS_TIME_CHECK = new("api/churros");
    public static readonly CipherString LETTERBOX_LIST = new("api/letterbox/list");
    public static readonly CipherString LETTERBOX_RECEIVE = new("api/letterbox/receive/");
    public static readonly CipherString LETTERBOX_RECEIVE_ALL = new("api/letterbox/receive/all/v1.0.4");
    public static readonly CipherString LETTERBOX_RECEIVE_NEW = new("api/letterbox/newmark");
    public static readonly CipherString GAME_ITEM_USE = new("api/game/useitem");
    public static readonly CipherString EVENT_HASH_CHECK = new("api/content/check");
    public static readonly CipherString USER_CONTENT_CHECK = new("api/userContent/check");
    public static readonly CipherString SHOP_EVENT_PURCHASE = new("api/shopEvent/purchase");
    public static readonly CipherString GET_RANK = new("api/friend/get_my_rank");
    public static readonly CipherString GET_FRIEND_LIST = new("api/friend/friendlist_with_send_mark");
    public static readonly CipherString GET_FRIEND_REQUEST_LIST = new("api/friend/friendlist_with_request_mark");
    public static readonly CipherString GET_INVITE_FRIEND_LIST = new("api/friend/getnonplayingfriends");
    public static readonly CipherString GET_RECOMMENDED_FRIEND_LIST = new("api/friend/recommend");
    public static readonly CipherString SEND_CHURROS = new("api/churros/send");
    public static readonly CipherString REQUEST_CHURROS = new("api/churros/request");
    public static readonly CipherString INVITE_FRIEND = new("api/friend/invite");
    public static readonly CipherString GET_PHOTO_SET_REWARD = new("api/photo/photoset/reward/v1.0.4");
    public static readonly CipherString TUTORIAL_COMPLETE = new("api/tutorial/complete");
    public static readonly CipherString SERVERPUSH_SETTING = new("api/push/");
    public static readonly CipherString WALLET_CHECK = new("api/user/balance/");
    public static readonly CipherString MISSION_CLEAR = new("api/mission/clear");
    public static readonly CipherString MISSION_REMAIN = new("api/mission/remain");
    public static readonly CipherString PURCHASE = new("api/shop/purchase");
    public static readonly CipherString CHANGE_INGAME_CHARACTER = new("api/character/ingame");
    public static readonly CipherString COSTUME_WEAR = new("api/costume/wear");
    public static readonly CipherString COSTUME_TAKEOFF = new("api/costume/takeoff");
    public static readonly CipherString GACHA = new("api/event/gacha");
    public static readonly CipherString GACHA_BRENIX = new("api/event/gacha/brenix");
    public static readonly CipherString CONTINUE_ITEM_INFO = new("api/shop/continue/info");
    public static readonly CipherString INGAME_ITEM_INFO = new("api/shop/ingame/info");
    public static readonly CipherString OUTGAME_ITEM_INFO = new("api/shop/outgame/info");
    public static readonly CipherString BILLING_SERVICE_API = new("api/shop/purchase/callback");
    public static readonly CipherString BILLING_RESERVE = new("api/shop/purchase/reserve");
}
