using PB.Item;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>The kind of spot on which a zone's landmark stands. It is nobody's choice, and there from the beginning.</summary>
    private const string Landmark = "skin";

    /// <summary>Gives every zone its landmark, also where the player began before there was such a zone.</summary>
    public void RestoreLandmarks()
    {
        foreach (var spot in _tables.Spots.Where(spot => spot.spot_type == Landmark))
        {
            var looks = _tables.Decos.Where(deco => deco.spot_id == spot.spot_id).OrderBy(deco => deco.order).ToList();
            if (looks is [] || looks.Exists(look => Deco(look.deco_id!) is { DecoStatus: true })) continue;
            AddDeco(looks[0].deco_id!);
            Deco(looks[0].deco_id!)!.DecoStatus = true;
        }
    }

    /// <summary>Whatever stood on its spot is stored.</summary>
    public PBUserDeco PlaceDeco(string id)
    {
        var spot = OpenDeco(id).spot_id;
        var placed = Deco(id) ?? throw new Refusal(ErrorCode.OutOfDate, $"The player doesn't have {id}.");
        foreach (var other in _tables.Decos.Where(deco => deco.spot_id == spot)) Deco(other.deco_id!)?.DecoStatus = false;
        placed.DecoStatus = true;
        return placed;
    }

    public PBUserDeco BuyDeco(string id)
    {
        var product = OpenDeco(id);
        if (Deco(id) is not null) throw new Refusal(ErrorCode.NotNeeded, $"The player has {id} already.");
        Pay(product.Goods(), product.sell_price);
        AddDeco(id);
        return PlaceDeco(id);
    }

    /// <summary>Both the decoration and its place need their stage won.</summary>
    private DecoToken OpenDeco(string id)
    {
        var deco = _tables.Decos.FirstOrDefault(deco => deco.deco_id == id);
        var spot = _tables.Spots.FirstOrDefault(spot => spot.spot_id == deco?.spot_id);
        return deco is not null && spot is not null && Math.Max(deco.stage_no_min, spot.stage_no_min) <= Home.MaxStageNo
            ? deco
            : throw new Refusal(ErrorCode.OutOfDate, $"There is no open place for {id}.");
    }

    private PBUserDeco? Deco(string id) => Home.UserDecos.FirstOrDefault(deco => deco.DecoId == id);
}
