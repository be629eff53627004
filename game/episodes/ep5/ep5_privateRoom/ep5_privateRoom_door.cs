namespace Lantern.Graphs;

/// <summary>After the captain's smoke, the door no longer leads to the same den.</summary>
public sealed class ep5_privateRoom_door : Graph
{
    public ep5_privateRoom_door() => OnDoorOpen(async () => LoadRoom(FlagBoolCheck("TALKTO_CAPTAIN") ? "ep5_opiumDenNightmare" : "ep5_opiumDen", true));
}
