using PB.Event;

namespace Zorpa;

/// <summary>A box, and how far the player is with what opens it.</summary>
/// <param name="UserData">Null before the player has done anything for it.</param>
public sealed record JewelBoxListData(PBJewelBoxEvent MasterData, PBUserAchievement? UserData);
