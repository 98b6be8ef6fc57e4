namespace Zorpa;

[Later("the other addresses")]
public static class ServerAPI
{
    public static readonly CipherString CHURROS_TIME_CHECK = new("api/churros");
    public static readonly CipherString GAME_ITEM_USE = new("api/game/useitem");
}
