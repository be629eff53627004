/*
 * Restores the running theatre on a return visit, and does so only if PLAYROOM_ON was set by the
 * lever. Arrange opens the stairs and tints the player, Start brings the four loops back, and Exit
 * stops them.
 */
namespace Lantern.Graphs;

public sealed class ep7_room_playRoom : Season2RoomGraph
{
    public required SceneObject StairsObstacle;

    protected override void Arrange()
    {
        if (!FlagBoolCheck("PLAYROOM_ON"))
            return;
        ToggleComponent<PathObstacle>(StairsObstacle, false);
        SetCharacterTintColor("PlayerTint", new Color(.8455882f, .565798f, .5779627f));
    }

    protected override async Chain Start()
    {
        RoomStartDone();
        if (!FlagBoolCheck("PLAYROOM_ON"))
            return;
        foreach (var sound in new[] { "SFX_PLAYHOUSE_PUPPETS_1", "SFX_PLAYHOUSE_PUPPETS_2", "SFX_PLAYHOUSE_PUPPETS_3", "SFX_PLAYHOUSE_MUSIC" })
            PlaySound(sound, loop: true);
        StopSound("SFX_WHEEL_RUNNING", .5f);
    }

    protected override Chain Exit() =>
        ExitStopping(.5f, "SFX_PLAYHOUSE_PUPPETS_1", "SFX_PLAYHOUSE_PUPPETS_2", "SFX_PLAYHOUSE_PUPPETS_3", "SFX_PLAYHOUSE_MUSIC");

    /// <summary>
    /// Puts the mill wheel in the state the lever checks for, so the theatre can be started without
    /// visiting the mill.
    /// </summary>
    protected override async Chain Debug() => _ = SetState("GFX_MILLEXT_WHEEL", "MillSpinFull");
}
