namespace Lantern.Graphs;

/// <summary>What the room graphs of episode 2 share: the player, the music, and the items and flags that the debug event gives.</summary>
public abstract class Ep2RoomGraph : Graph
{
    public List<string> FLAG_LIST = [];
    public bool INV_BIBLE;
    public bool INV_CUTTER;
    public bool INV_FISHINGNET;
    public bool INV_LETTERS;
    public bool INV_LUCKYCOIN;
    public bool INV_MIRRORPIECE;
    public bool INV_MONSIGNORKEY;
    public bool INV_MORPHINE;
    public bool INV_MUSICBOX;
    public bool INV_NAILTOOL;
    public bool INV_POSTCARD;
    public bool INV_RAZOR;
    public bool INV_ROCK;
    public bool INV_TEARDROP;
    public bool INV_TIDELOG;

    protected async Chain GiveDebugItems()
    {
        await Nested<ep2_item_control>()
            .In(
                INV_TIDELOG,
                INV_LETTERS,
                INV_CUTTER,
                INV_MORPHINE,
                INV_MUSICBOX,
                INV_LUCKYCOIN,
                INV_MIRRORPIECE,
                INV_FISHINGNET,
                INV_MONSIGNORKEY,
                INV_POSTCARD,
                INV_ROCK,
                INV_TEARDROP,
                INV_BIBLE,
                INV_NAILTOOL,
                INV_RAZOR
            );
        DebugSetFlags(FLAG_LIST);
    }

    /// <summary>What fits how far he has come.</summary>
    protected Chain PlayMusic()
    {
        ShutSilentMusicBox();
        return Nested<ep2_music_control>().In();
    }

    /// <summary>The same in the two corridors, where the music of the house begins.</summary>
    protected Chain BeginMusic()
    {
        if (!FlagBoolCheck("NIGHTMARE_FINISHED"))
            FlagBoolSet("GAMEPLAY_MUSIC_ENABLED", true);
        return PlayMusic();
    }

    protected Chain SpawnVaraza(IReadOnlyList<SceneObject> points) => SpawnPlayer(points, "Varaza", "varaza");

    protected Chain AwakeWithVaraza(IReadOnlyList<SceneObject> points) => AwakeWith(points, "Varaza", "varaza");

    /// <summary>The inspector, in his coat until it hangs in the hall.</summary>
    protected Chain SpawnDressed(IReadOnlyList<SceneObject> points) =>
        FlagBoolCheck("COAT_HANG_EP2") ? SpawnVaraza(points) : SpawnPlayer(points, "CoatVaraza", "coatVaraza");

    /// <summary>The whole start step of a room in which there is only the music, and what is always heard there.</summary>
    protected async Chain StartWith([Names(Named.Sound)] params string[] sounds)
    {
        await PlayMusic();
        foreach (var sound in sounds)
            PlaySound(sound, loop: true);
        RoomStartDone();
    }

    /// <summary>The frame of the talk in place of the bar, or the other way round.</summary>
    protected static void ShowTalk(bool shown)
    {
        ShowInventory(!shown);
        ShowDialogueFrame(shown);
    }

    /// <summary>Ends the little scene that an event of a talk has asked for.</summary>
    protected static void BackToTalk(bool frame)
    {
        CutsceneEnd();
        ShowDialogueFrame(frame);
        DialogResume();
    }

    /// <param name="caption">Told once, or it would never leave the screen.</param>
    protected async Chain KeepBeat(Beat beat, [Names(Named.Sound)] string stroke, [Names(Named.Caption)] string caption)
    {
        ShowCC(caption, left: true, right: true, immediate: false);
        for (var wait = beat.First; ; wait = beat.Every)
        {
            await Delay(beat.Pause, wait);
            PlaySound(stroke);
        }
    }

    protected async Chain StopBeat(Beat beat) => StopDelay(beat.Pause);

    /// <summary>A game that was saved during the tune goes on without it, but with the lid open.</summary>
    static void ShutSilentMusicBox()
    {
        if (!SoundPlaying("FX_ROOM_NUNSBEDROOM_MUSICBOXSHORT") && !SoundPlaying("FX_ROOM_NUNSBEDROOM_MUSICBOXSONG"))
            InvChangeTexture("INV_MUSICBOX", ep2_combo_musicbox_luckycoin.Shut);
    }
}
