namespace Lantern.Graphs;

/// <summary>The dormitory: silent before the nightmare, and the place where he wakes from it.</summary>
public sealed class ep2_room_studentsBedroom : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required List<SceneObject> Ngt_spawn;

    public ep2_room_studentsBedroom() => OnRoom(awake: Arrive, start: Enter, exit: ExitAtOnce, debug: GiveDebugItems);

    Chain Arrive() => AwakeWithVaraza(FlagBoolCheck("NIGHTMARE_FINISHED") && Once("STUDENTS_BEDROOM_NGT_CTS") ? Ngt_spawn : Spawpoints);

    async Chain Enter()
    {
        if (!FlagBoolCheck("NIGHTMARE_FINISHED"))
        {
            StopSong(0);
            RoomStartDone();
            return;
        }
        PlaySong("MUSIC_NIGHTMARE_WAKED", loop: true);
        if (Once("STUDENTS_BEDROOM_NGT_DO_CTS"))
            await WakeUp();
    }

    async Chain WakeUp()
    {
        CutsceneStart();
        _ = PlayCharacterCustomAnimation("Varaza", "VarazaWakeUp");
        await Delay(2.5f);
        await PlayCharacterAnimation("", Idle);
        await Think("AFTER_NIGHTMARE_THINK_1");
        await Think("AFTER_NIGHTMARE_THINK_2");
        DisableObject("INT_BED");
        CutsceneEnd();
        RoomStartDone();
    }
}
