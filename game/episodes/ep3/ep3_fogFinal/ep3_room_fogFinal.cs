namespace Lantern.Graphs;

/// <summary>The far side of the fog, and a reward for one who was never lost in it.</summary>
public sealed class ep3_room_fogFinal : FogRoomGraph
{
    protected override async Chain Start()
    {
        StopSound("FX_FOG_NOTHING");
        RoomStartDone();
        if (FlagBoolCheck("ACHIEVEMENT_FOG_FAILED"))
            return;
        AchGrant(AchievementIds.ACHIEVEMENT_28);
        Savegame();
    }
}
