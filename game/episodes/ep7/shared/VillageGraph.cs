namespace Lantern.Graphs;

/// <summary>A room that the dragon may run through.</summary>
public abstract class VillageGraph : Season2RoomGraph
{
    protected bool DragonIsHere => FlagBoolCheck("DRAGON_EVENTS") && FlagStringCheck("DRAGON_LOCATION", CurrentRoom);

    /// <summary>Heard once, in the first of the rooms round the graveyard that he enters after digging.</summary>
    protected async Chain HearMirrorBreak(LookAtDirections towards)
    {
        if (!FlagFirstTime("MIRROR_BROKEN_CTS", true, ""))
            return;
        CutsceneStart();
        await Delay(1);
        _ = SetState("INT_DECO_BURIED_MIRROR", "broken-mirror");
        FlagBoolSet("SPAWN_DRAGON", true);
        FlagStringSet("DRAGON_LOCATION", "ep7_graveyard");
        await PlaySoundToEnd("SFX_MIRROR_BROKE");
        CharacterLookAtDirection("", towards);
        await Think("CTS_MIRROR_BROKEN");
        CutsceneEnd();
    }

    /// <summary>He cannot skip past the dragon with a second tap.</summary>
    protected void ForbidFastTravel([Names(Named.Here)] params string[] doors)
    {
        foreach (var door in doors)
            EnableFastTravel(door, false);
    }

    protected void StopSongUnlessChasing()
    {
        if (!FlagBoolCheck("DRAGON_EVENTS"))
            StopSong(1);
        else
            ResumeChase();
    }

    /// <summary>The first area begins the song; whoever went on another day hears it again.</summary>
    protected void ResumeChase()
    {
        if (DragonIsHere && FlagBoolCheck("DRAGON_TRIGGER_FIRST_TIME") && !IsPlayingMusic())
            PlaySong("CHASE", loop: true);
    }
}
