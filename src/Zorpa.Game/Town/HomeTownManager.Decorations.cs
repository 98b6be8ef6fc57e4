using System.Collections;
using PB.Item;

namespace Zorpa;

/// <summary>
/// What the player places. The inventory changes at once, and the town shows it afterwards; when the server refuses, both go
/// back to what was there before.
/// </summary>
public sealed partial class HomeTownManager
{
    private const float FocusTime = 0.2f;

    /// <summary>What stood there before, by the id of what took its place.</summary>
    private readonly Dictionary<string, string> _replacedDecos = [];

    private (string DecoId, Routine? Film) _exchange;

    public static DecoActor? LastBuilt => GetActor<DecoActor>(Home.Town?._exchange.DecoId);

    /// <summary>Shows what a decoration would look like there.</summary>
    public void PlaceDeco(SpotActor spotActor, string decoId)
    {
        if (!spotActor.Exists() || CreateDecoActor(decoId, spotActor.Object) is not { } deco) return;
        deco.Init();
        spotActor.PreviewDeco(deco);
    }

    /// <summary>The player has it from now on, and it stands nowhere yet.</summary>
    public static void AddDeco(string decoId) => AppDirector.Player!.Inventory.AddDeco(decoId, status: false, closed: false);

    /// <summary>A new one, of which the server hears where it stands.</summary>
    public void BuildDeco(SpotActor spotActor, string buildDecoId)
    {
        BuildDecoWithNoRequest(spotActor, buildDecoId);
        RequestPlace(buildDecoId);
    }

    /// <summary>A new one: the server has heard of it.</summary>
    public void BuildDecoWithNoRequest(SpotActor spotActor, string buildDecoId)
    {
        if (TakePlace(spotActor, buildDecoId) is { } deco) Play(deco, Build(spotActor, deco));
    }

    /// <summary>One that the player has takes the place of another.</summary>
    public void SwitchDeco(SpotActor spotActor, string appearDecoId)
    {
        if (TakePlace(spotActor, appearDecoId) is not { } deco) return;
        if (spotActor.SpotType == SpotData.Landmark)
        {
            spotActor.AttachDeco(deco);
            Home.Characters?.OnDecoBuildCompleted(appearDecoId);
        }
        else Play(deco, Exchange(spotActor, deco, deco.Appear));
        RequestPlace(appearDecoId);
    }

    /// <summary>
    /// For whoever asked the server for a decoration and was refused: what stood there before is back, in the town and in the
    /// inventory, and the player hears why. Who bought it tells the price, which is paid back, and the decoration is gone.
    /// </summary>
    /// <param name="paid">In the currency of the decoration's row; null when the player had it before.</param>
    public void TakeBackDeco(string decoId, long errorCode, int? paid = null)
    {
        if (_exchange.DecoId == decoId) _exchange.Film?.Stop();
        var (player, row) = (AppDirector.Player!, MasterData.GetDeco(decoId));
        if (player.Inventory.GetDeco(decoId) is { } refused)
        {
            var isPlaced = refused.Status;
            if (isPlaced) player.Inventory.SwitchDeco(decoId, _replacedDecos.GetValueOrDefault(decoId, ""));
            if (paid is not null) player.Inventory.Decos.Remove(refused);
            if (isPlaced && GetActor<SpotActor>(row?.Spot_Id) is { } spot) BeginAnew(spot);
        }
        if (paid is { } price && row is not null) player.ReturnGoods(row.SellType, price);
        AppDirector.ShowErrorDialogue(errorCode);
    }

    /// <summary>The inventory knows from now on that it stands there. Null when there is no such thing, and nothing changes.</summary>
    private DecoActor? TakePlace(SpotActor spot, string decoId)
    {
        if (!spot.Exists()) return null;
        spot.ResetPreviewActor();
        if (CreateDecoActor(decoId, spot.Object) is not { } deco || deco == spot.AttachedActor) return null;
        deco.Deactive();
        var inventory = AppDirector.Player!.Inventory;
        var before = inventory.Decos.Find(deco => deco.Status && MasterData.GetDeco(deco.Id)?.Spot_Id == spot.Id)?.Id ?? "";
        _replacedDecos[decoId] = before;
        inventory.SwitchDeco(before, decoId);
        return deco;
    }

    private void RequestPlace(string decoId) =>
        Server.Request<PBUserDeco>(ServerAPI.DECO_PLACE, null, code => TakeBackDeco(decoId, code), $"decoId={decoId}");

    private void Play(DecoActor deco, IEnumerator film)
    {
        _exchange = (deco.Id, null);
        _exchange.Film = Util.Run(film);
    }

    private static IEnumerator Build(SpotActor spot, DecoActor deco)
    {
        var gates = TownGates.Current;
        gates.IsDecoBuilding = true;
        try
        {
            yield return Exchange(spot, deco, deco.Discover);
        }
        finally
        {
            gates.IsDecoBuilding = false;
            Home.Tutorial?.StartTutorialOnBuildHomeDeco();
        }
    }

    /// <summary>The visitors stand aside until it is done.</summary>
    private static IEnumerator Exchange(SpotActor spot, DecoActor deco, Func<IEnumerator> entrance)
    {
        Home.Characters?.HideAllHomeCharacters();
        try
        {
            Home.Camera?.FocusToActor(spot, FocusTime);
            yield return Util.WaitForSeconds(FocusTime);
            if (spot.AttachedActor is { } before) yield return before.Disappear();
            yield return null;
            spot.AttachDeco(deco);
            yield return entrance();
        }
        finally
        {
            Home.Characters?.OnDecoBuildCompleted(deco.Id);
        }
    }

    /// <summary>A place shows what the player's stages and inventory say, whatever happened to it meanwhile.</summary>
    private static void BeginAnew(SpotActor spot)
    {
        spot.ResetPreviewActor();
        spot.PreviewActor?.Deactive();
        spot.AttachedActor?.Deactive();
        spot.Init();
    }
}
