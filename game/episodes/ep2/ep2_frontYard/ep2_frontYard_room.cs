/*
 * Sets up the yard on arrival and answers the custom events that steer the undertaker. StopWork
 * and BackToWork move him between hammering and talk, keeping sound and animation together.
 * PointTheWay suspends the dialogue, gives the player a short time at the toolbox, and ends in
 * TurnBack, which restores what was switched off and resumes the dialogue.
 */
namespace Lantern.Graphs;

/// <summary>The front yard, where the undertaker hammers once his lie is out, and can be made to look away.</summary>
public sealed class ep2_frontYard_room : Ep2RoomGraph
{
    const float LineSeconds = 3;

    public required List<SceneObject> Spawpoints;
    public required SceneObject FT_UNDERTAKER_ABERDEEM;

    /// <summary>
    /// Strokes fall at .7, 1.7, 2.7 seconds and so on, to match the animation. Starting and
    /// stopping must use this same object.
    /// </summary>
    readonly Beat hammer = new(first: .7f, every: 1);

    public ep2_frontYard_room()
    {
        OnRoom(Awake, Start, Exit, GiveDebugItems);
        OnCustomEvent("HAMMERING_SOUND", () => KeepBeat(hammer, "FX_ROOM_FRONTYARD_HAMMER", "UNDERTAKER_HAMMERS"));
        OnCustomEvent("HAMMERING_SOUND_STOP", () => StopBeat(hammer));
        OnCustomEvent("UNDERTAKER_STOP_HAMMER", StopWork);
        OnCustomEvent("UNDERTAKER_HAMMER", BackToWork);
        OnCustomEvent("UNDERTAKER_POINTING", PointTheWay);
    }

    /// <summary>
    /// Derived from the inventory instead of a flag, so it would turn true again if the tool ever
    /// left his pockets.
    /// </summary>
    static bool ToolIsInBox => !InventoryHasObject("INV_NAILTOOL");

    async Chain Awake()
    {
        await SpawnDressed(Spawpoints);
        // Both flags are needed; without them he, his obstacle and the full toolbox all stay
        // hidden as the scene made them.
        if (AllFlags("COAT_HANG_EP2", "FRANK_LIES"))
        {
            EnableObjects("ACT_ZUDUZEV_FRONTYARD", "NavObstacle", "GFX_ZUDUZEV_FRONTYARD");
            if (ToolIsInBox)
                EnableObjects("INT_TOOLBOX_1", "toolbox_Scene");
            // Sent right beside the Hammer state, so that the sound and the arm start their beat
            // together; BackToWork does the same.
            SendCustomEvent("HAMMERING_SOUND");
            _ = SetAnimatorState("GFX_ZUDUZEV_FRONTYARD", "Hammer");
        }
        RoomAwakeDone();
    }

    async Chain Start()
    {
        // The lens is given on the first start only, so coming back does not add another.
        if (Once("AFTER_BURIAL_INTRO"))
            InventoryAddItem("INV_LENS");
        await PlayMusic();
        PlaySound("FX_AMBIENCE_OUTDOORS", loop: true);
        RoomStartDone();
    }

    async Chain Exit()
    {
        StopSound("FX_AMBIENCE_OUTDOORS", .5f);
        // Cleared on leaving, so that the next visit does not begin with him still looking away.
        FlagBoolSet("FRANK_LOOKING_AWAY", false);
        RoomExitDone();
    }

    async Chain StopWork()
    {
        ShowTalk(true);
        CutsceneStart();
        SendCustomEvent("HAMMERING_SOUND_STOP");
        // Awaited, so the dialogue returns only when he has finished lowering the hammer;
        // BackToWork does not wait for its animation.
        await SetAnimatorState("GFX_ZUDUZEV_FRONTYARD", "StopHammer");
        BackToTalk(frame: true);
    }

    async Chain BackToWork()
    {
        ShowTalk(false);
        CutsceneStart();
        SendCustomEvent("HAMMERING_SOUND");
        _ = SetAnimatorState("GFX_ZUDUZEV_FRONTYARD", "Hammer");
        BackToTalk(frame: false);
    }

    /// <summary>The talk waits, and the player is free: the toolbox is his for the first two lines.</summary>
    async Chain PointTheWay()
    {
        // Control returns to the player while the dialogue is suspended. His talk hotspot goes off
        // below, so that no second conversation can be opened meanwhile.
        CutsceneEnd();
        ShowTalk(false);
        _ = SetAnimatorState("GFX_ZUDUZEV_FRONTYARD", "FingerUp");
        DisableObject("ACT_ZUDUZEV_FRONTYARD");
        await ShowFloatingText(FT_UNDERTAKER_ABERDEEM, "FT_UNDERTAKER_ABERDEEM_1", LineSeconds);
        await ShowFloatingText(FT_UNDERTAKER_ABERDEEM, "FT_UNDERTAKER_ABERDEEM_2", LineSeconds);
        // The toolbox closes after two lines of 3 seconds each, which leaves about 6 seconds to
        // reach and use it.
        DisableObject("INT_TOOLBOX_1");
        var lastLine = ShowFloatingText(FT_UNDERTAKER_ABERDEEM, "FT_UNDERTAKER_ABERDEEM_3", LineSeconds);
        // Runs beside the third line: the doors close one second into it, with about two seconds
        // left before he turns.
        _ = KeepHimHere();
        await lastLine;
        // he may be in the middle of a thought, or of the theft
        await PlayerIsFree();
        TurnBack();
    }

    async Chain KeepHimHere()
    {
        await Delay(1);
        // Without this the player could walk out just before the dialogue resumes. TurnBack opens
        // both doors again.
        DisableObjects("DOOR_FRONTYARD_BACKYARD", "DOOR_FRONTYARD_HALL");
        StandStill();
    }

    void TurnBack()
    {
        // A second halt, since the player may have set off again after KeepHimHere stopped him.
        StandStill();
        _ = SetAnimatorState("GFX_ZUDUZEV_FRONTYARD", "Idle");
        ShowTalk(true);
        EnableObjects("ACT_ZUDUZEV_FRONTYARD", "DOOR_FRONTYARD_BACKYARD", "DOOR_FRONTYARD_HALL");
        // Once the tool is taken, the hotspot stays off and the first choice keeps its mark as
        // already asked.
        if (ToolIsInBox)
        {
            EnableObject("INT_TOOLBOX_1");
            // the way to Aberdeem stands first, and is worth asking again
            SetChoiceAsSelected(false, 0);
        }
        DialogResume();
    }

    static void StandStill()
    {
        // Pending actions are dropped as well as the walk, or one waiting for his arrival could
        // still go ahead.
        LogicClearPendants();
        AbortMovement(Player);
    }
}
