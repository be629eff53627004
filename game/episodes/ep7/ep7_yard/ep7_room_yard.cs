/*
 * Sets the yard up from the story flags and looks after its sound. If the dragon is here, Arrange
 * brings out its scene and closes ways out of the yard. It then picks the statue's stage: standing
 * with neither flag set, fallen with one, and a burning wicker man with both. Start and Exit begin
 * and stop the ambience around the visit.
 */
namespace Lantern.Graphs;

public sealed class ep7_room_yard : VillageGraph
{
    public required SceneObject Obstacle;
    public required SceneObject Door;
    public required SceneObject Alert_chase_dragon;

    protected override void Arrange()
    {
        if (DragonIsHere)
        {
            EnableObjects("trg_dragon_ep7_yard", "DragonLeaving");
            ForbidFastTravel("DOOR_YARD_MAP", "DOOR_YARD_PARLOUR", "DOOR_YARD_MILLEXT");
            DisableObject(Door);
            EnableObject(Alert_chase_dragon);
        }
        if (AnyFlag("BIKE_FIXED", "DRAGONMASK_WATCHED"))
            FellStatue();
        // Has to follow FellStatue: if both flags are set before the first visit, that method
        // shows DECO_STATUE_WICKERMAN and this block then hides it in favour of the burning group.
        if (AllFlags("BIKE_FIXED", "DRAGONMASK_WATCHED"))
        {
            EnableAllChildren("WICKERMAN_YARD_BURNING");
            DisableObject("DECO_STATUE_WICKERMAN");
        }
    }

    void FellStatue()
    {
        EnableObject(Obstacle);
        // The obstacle is enabled on each call, but the swap below is made only the first time, so
        // it relies on those objects keeping their state between visits.
        if (!Once("STATUE_FALLEN_FIRST_TIME"))
            return;
        DisableObjects("DECO_STATUE_YARD", "GFX_YARD_STATUE");
        EnableAllChildren("DECO_BROKEN_STATUE");
        _ = SetState("GFX_BACKGROUND_YARD", "Wickerman");
        EnableObject("DECO_STATUE_WICKERMAN");
    }

    protected override async Chain Start()
    {
        RoomStartDone();
        StopSound("SFX_WHEEL_RUNNING", .5f);
        PlaySound("AMB_YARD", loop: true);
        StopSongUnlessChasing();
    }

    protected override async Chain Exit()
    {
        await ExitStopping(.5f, "AMB_YARD");
        AchCheck(AchievementIds.ACHIEVEMENT_08);
    }

    protected override async Chain Debug()
    {
        FlagStringSet("DRAGON_LOCATION", "ep7_yard");
        PlaySong("CHASE", loop: true);
        DebugSetFlags(["DIARY_READ", "DRAGON_EVENTS", "BIKE_FIXED", "DRAGONMASK_WATCHED"]);
    }
}
