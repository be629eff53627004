namespace Lantern.Graphs;

/// <summary>The cellar, to which Ziridur has crawled. After his last talk he dies, or waits for what he was promised.</summary>
public sealed class ep2_room_basement : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints = [];

    public ep2_room_basement() =>
        OnRoom(
            awake: () => AwakeWithVaraza(Spawpoints),
            start: Enter,
            exit: () => ExitStopping(0, "FX_AMBIENCE_BASEMENT", "FX_FEAR_COFFIN"),
            debug: GiveDebugItems
        );

    async Chain Enter()
    {
        if (FlagBoolCheck("ZIRIDUR_EUTHANIZED") || FlagBoolCheck("ZIRIDUR_IS_DEAD"))
            _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurCollierDeath");
        StopSong(1);
        PlaySound("FX_AMBIENCE_BASEMENT", loop: true);
        PlaySound("FX_FEAR_COFFIN");
        if (!FlagBoolCheck("ZIRIDUR_FINAL_WORDS_PLAYED"))
            await FindZiridur();
        RoomStartDone();
    }

    async Chain FindZiridur()
    {
        CutsceneStart();
        await Delay(1);
        _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurCollierDying");
        CharacterLookAt("Varaza", "ACT_ZIRIDUR");
        await PlayDialog("ep2_durada_ziridur_conversation_2");
        FlagBoolSet("ZIRIDUR_FINAL_WORDS_PLAYED", true);
        DisableObject("ZIRIDUR_COLLIDER");
        await (FlagBoolCheck("THE_GOOD_DOCTOR") ? HeWaits() : HeDies());
        CutsceneEnd();
    }

    async Chain HeWaits()
    {
        _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurCollierDyingIdle");
        FlagBoolSet("ZIRIDUR_IS_DEAD", false);
    }

    async Chain HeDies()
    {
        _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurLastBreath");
        await PlaySoundToEnd("FX_ROOM_BASEMENT_LAST_BREATH");
        _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurCollierDeath");
        await Delay(1);
        FlagBoolSet("ZIRIDUR_IS_DEAD", true);
    }
}
