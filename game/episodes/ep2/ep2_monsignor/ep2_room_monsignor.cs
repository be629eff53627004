/*
 * Drives the cell from Enter, which has the fallen crucifixes laid in place and then runs Meet or
 * StartRound, as MONSIGNOR_PLAY_CUTSCENE is unset or set. The remaining handlers answer custom
 * events; Kneel and Fall both end in BackToTalk, so they work inside a conversation that is
 * waiting for them. The three floor flags carry each fall over to later visits.
 * MONSIGNOR_PUZZLE_CONTINUES is raised by StartRound and lowered by Leave.
 */
namespace Lantern.Graphs;

/// <summary>The old monsignor's cell: a talk on the first visit, and on every later one his round, past which the razor has to be fetched.</summary>
public sealed class ep2_room_monsignor : Ep2RoomGraph
{
    const string Drop = "FX_ROOM_MONSIGNOR_CRUCIFIX_DROP";

    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_varaza;
    public required SceneObject wp_playing_prey;
    public required SceneObject wp_pray;
    public required SceneObject wp_1;
    public required SceneObject wp_2;

    public ep2_room_monsignor()
    {
        OnRoom(awake: Arrive, start: Enter, exit: Leave, debug: GiveDebugItems);
        OnCustomEvent("CRUCIFIX_POSITION", LayFallenCrucifixes);
        OnCustomEvent("PLAYER_PREY", Kneel);
        OnCustomEvent("CRUCIFIX_1", () => Fall("crucifix-1", "CrucifixDrop1", "CRUCIFIX1_FLOOR"));
        OnCustomEvent("CRUCIFIX_2", () => Fall("crucifix-2", "CrucifixDrop2", "CRUCIFIX2_FLOOR", bounces: true));
        OnCustomEvent("CRUCIFIX_3", () => Fall("crucifix-3", "CrucifixDrop3", "CRUCIFIX3_FLOOR"));
        OnCustomEvent("VARAZA_OUT", BeSentOut);
    }

    async Chain Arrive()
    {
        await SpawnVaraza(Spawpoints);
        _ = SetAnimatorState("monsignorold", "Monsignorold-praying-left");
        RoomAwakeDone();
    }

    Chain Enter()
    {
        SendCustomEvent("CRUCIFIX_POSITION");
        // Once is not asked on the nightmare branch, so a visit with that music does not use up
        // the first-visit tune.
        if (FlagBoolCheck("NIGHTMARE_FINISHED"))
            PlaySong("MUSIC_NIGHTMARE_WAKED", loop: true);
        else
            PlaySong(Once("EP2_MONSIGNOR_ROOM_VISITED") ? "MUSIC_MONSIGNOR_ROOM" : "MUSIC_MONSIGNOR_CORRIDOR", loop: true);
        // Meet sets this flag during the first visit, but by then it has been read, so the round
        // starts at the next entrance.
        return FlagBoolCheck("MONSIGNOR_PLAY_CUTSCENE") ? StartRound() : Meet();
    }

    static async Chain Leave()
    {
        // or his round could take one more turn in a room that is being cleared
        FlagBoolSet("MONSIGNOR_PUZZLE_CONTINUES", false);
        RoomExitDone();
    }

    Chain StartRound()
    {
        if (Once("ENABLE_RAZIR_AND_NOTE"))
            EnableObjects("INT_PRAYER_ACTIONS", "INT_RAZOR", "trigger_near");
        // Leave lowers the flag on the way out, so it has to be raised again here before the
        // nested round starts.
        FlagBoolSet("MONSIGNOR_PUZZLE_CONTINUES", true);
        return Nested<ep2_puzzle_monsignor>().In(wp_pray, wp_1, wp_2);
    }

    async Chain Meet()
    {
        CutsceneStart();
        await MoveCharacter("Varaza", wp_varaza);
        // Set before the talk, because BeSentOut can load the corridor from inside it, and then
        // nothing after the await can be relied on to mark the visit.
        FlagBoolSet("MONSIGNOR_PLAY_CUTSCENE", true);
        await PlayDialog("ep2_old_verare_conversation_1");
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain LayFallenCrucifixes()
    {
        if (FlagBoolCheck("CRUCIFIX1_FLOOR"))
            _ = SetAnimatorState("crucifix-1", "IdleOutCrucifix1");
        if (FlagBoolCheck("CRUCIFIX2_FLOOR"))
            _ = SetAnimatorState("crucifix-2", "IdleOutCrucifix2");
        if (FlagBoolCheck("CRUCIFIX3_FLOOR"))
            _ = SetAnimatorState("crucifix-3", "IdleOutCrucifix3");
    }

    async Chain Kneel()
    {
        ShowTalk(false);
        CutsceneStart();
        await MoveCharacter("Varaza", wp_playing_prey);
        await PlayCustomAnimation("Varaza", "VarazaPraying");
        ToggleComponent<PathAgent>(GetCharacter("Varaza"), false);
        // the talk goes on, and its lines lie where the bar is
        ShowInventory(false);
        BackToTalk(frame: true);
    }

    /// <summary>
    /// The flag is set only once the sound has ended, and LayFallenCrucifixes reads it on later
    /// visits. A plain fall waits 0.15 s for its sound; a bouncing one sounds first at 0.02 s and
    /// again at 0.12 s.
    /// </summary>
    async Chain Fall([Names(Named.Here)] string crucifix, [Names(Named.State)] string falling, [Names(Named.Flag)] string fallen, bool bounces = false)
    {
        ShowTalk(true);
        CutsceneStart();
        _ = SetAnimatorState(crucifix, falling);
        await (bounces ? Bounce() : Delay(0.15f));
        await PlaySoundToEnd(Drop);
        FlagBoolSet(fallen, true);
        BackToTalk(frame: true);
    }

    async Chain Bounce()
    {
        await Delay(0.02f);
        PlaySound(Drop);
        await Delay(0.1f);
    }

    /// <summary>The talk is not resumed: it ends with the room.</summary>
    async Chain BeSentOut()
    {
        CutsceneStart();
        AbortMovement("Varaza");
        ShowTalk(false);
        // Kneel switched the path agent off, so it is switched on again before he is walked out.
        ToggleComponent<PathAgent>(GetCharacter("Varaza"), true);
        await PlayCharacterAnimation("Varaza", Idle, Orientation.NormalRight, backToIdle: true);
        await MoveCharacter("Varaza", wp_varaza);
        CutsceneEnd();
        LoadRoom("ep2_monsignorCorridor", fadeOut: true);
    }
}
