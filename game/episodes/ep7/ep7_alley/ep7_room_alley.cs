namespace Lantern.Graphs;

public sealed class ep7_room_alley : VillageGraph
{
    protected override void Arrange()
    {
        _ = Nested<ep7_dragon_spawn>().In();
        Nested<ep7_dragon_activate_trigger>().In();
    }

    protected override async Chain Start()
    {
        PlaySound("SFX_GRASS_SOFT_WIND", loop: true);
        if (DragonIsHere)
        {
            ResumeChase();
            ForbidFastTravel("DOOR_ALLEY_WELLST", "DOOR_ALLEY_GRAVEYARD");
            DisableObject("DOOR_ALLEY_GRAVEYARD");
            EnableObject("CANNOT_GO_BACK_ALLEY");
        }
        RoomStartDone();
        if (FlagBoolCheck("DRAGON_EVENTS"))
            await HearMirrorBreak(UpLeft);
    }

    protected override Chain Exit() => ExitStopping(.5f, "SFX_GRASS_SOFT_WIND");
}
