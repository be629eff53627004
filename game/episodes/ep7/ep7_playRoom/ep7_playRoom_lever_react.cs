/*
 * Plays the pull with a double in the player's place, then either raises the curtain or lets the
 * lever spring back. The mill wheel's state decides which, and it is read once at the start. The
 * sounds and the step towards the centre run as unawaited chains beside the animation, so their
 * delays must be kept in time with it.
 */
namespace Lantern.Graphs;

/// <summary>Starts the puppet theatre, if the wheel outside turns.</summary>
public sealed class ep7_playRoom_lever_react : Graph
{
    public required SceneObject StairsObstacle;
    public required SceneObject Zizuvuraz_reposition;
    public required SceneObject Waypoint_to_center;
    public float WalkDelay = 5;

    public ep7_playRoom_lever_react() => OnReact(Pull);

    async Chain Pull()
    {
        CutsceneStart();
        var hasPower = GetState("GFX_MILLEXT_WHEEL") == "MillSpinFull";
        // Not awaited, so the machinery is heard starting up while he is still pulling.
        if (hasPower)
            _ = WindUp();
        else
            PlaySound("SFX_PLAYROOM_NOT_WORKING");
        TeleportCharacter("", Zizuvuraz_reposition, Orientation.NormalLeft);
        _ = SetAnimatorState(Self, "GoesDown");
        // Awaited, because the double may only be taken away and the real player shown when the
        // pull is over.
        await StartFakeAnimation("GFX_ZIZUVURAZ_LEVER", "pullLever");
        DisableObject("GFX_ZIZUVURAZ_LEVER");
        EnableObject(Player);
        if (hasPower)
            await RaiseCurtain();
        else
            await LeaveIt();
        CutsceneEnd();
        ReactDone();
    }

    async Chain LeaveIt()
    {
        _ = SetAnimatorState(Self, "SpringsBack");
        await Think("LEVER_NOTHING_HAPPENED");
    }

    /// <summary>
    /// The switch sounds at once, the first puppets after 2 seconds, the music after 4 and the last
    /// two loops after 6.
    /// </summary>
    async Chain WindUp()
    {
        PlaySound("SFX_SWITCH_PLAYHOUSE");
        await Delay(2);
        PlaySound("SFX_PLAYHOUSE_PUPPETS_1", loop: true);
        await Delay(2);
        PlaySound("SFX_PLAYHOUSE_MUSIC", loop: true);
        await Delay(2);
        PlaySound("SFX_PLAYHOUSE_PUPPETS_2", loop: true);
        PlaySound("SFX_PLAYHOUSE_PUPPETS_3", loop: true);
    }

    async Chain RaiseCurtain()
    {
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight, backToIdle: true);
        // Runs beside the curtain: with the room's WalkDelay of 2 he walks to the centre halfway
        // through the 4 second opening.
        _ = StepUp();
        await SetAnimatorState("PlayRoomActivation", "activate-playroom");
        await SetState("PlayRoomActivation", "Playroom-loop");
        // Set only after the awaited part of the play. The room graph reads it on later visits to
        // restore the path, tint and sounds.
        FlagBoolSet("PLAYROOM_ON", true);
        DisableObject(Self);
        EnableObjects(
            "INT_LEVER2_PLAYROOM",
            "INT_DECO_LEFT_DOLL",
            "INT_DECO_LAMP",
            "INT_DECO_RIGHT_DOLL",
            "INT_DECO_HANGING_STUFF",
            "DOOR_PLAYROOM_PLAYROOMBACK"
        );
        ToggleComponent<PathObstacle>(StairsObstacle, false);
    }

    async Chain StepUp()
    {
        await Delay(WalkDelay);
        _ = MoveCharacter("", Waypoint_to_center);
    }
}
