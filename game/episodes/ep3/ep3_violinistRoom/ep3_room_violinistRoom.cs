namespace Lantern.Graphs;

/// <summary>The violinist plays and breaks off until the mannequin is dressed; then he gives his violin away, and writes.</summary>
public sealed class ep3_room_violinistRoom : Ep3RoomGraph
{
    const float MutterSeconds = 2;

    static readonly string[] greetings = ["VIOLINIST_01", "VIOLINIST_02", "VIOLINIST_03", "VIOLINIST_04", "VIOLINIST_05"];

    public required List<SceneObject> Spawpoints;
    public required SceneObject RP_VIOLINIST;
    public required SceneObject FT_VIOLINIST;

    [FoundAtStart("gfx_Violinist")]
    public SceneObject? VIOLINIST;

    readonly StdDelay playing = new();
    readonly StdDelay writing = new();

    public ep3_room_violinistRoom()
    {
        OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), Start, Exit, GiveDebugItems);
        OnCustomEvent("VIOLINIST_START_CONVERSATION", ChooseGreeting);
        OnCustomEvent("VIOLINIST_MANNEQUIN_CONVERSATION", SeeMannequin);
        OnCustomEvent("VIOLINIST_PLAYING", Play);
        OnCustomEvent("VIOLINIST_RESUME", Resume);
        OnCustomEvent("VIOLINIST_EVENT_STOP", async () => StopDelay(playing));
        OnCustomEvent("VIOLINIST_STOP_PLAYING", StopPlaying);
        OnCustomEvent("TAKE_VIOLIN", HandOver);
        OnCustomEvent("VIOLINIST_WRITING", Write);
        OnCustomEvent("VIOLINIST_STOP_WRITING", StopWriting);
        OnCustomEvent("VIOLINIST_RESUME_WRITING", ResumeWriting);
        OnCustomEvent("CHANGE_CONVERSATION_MANNEQUIN_TO_VIOLINIST", TalkOn);
    }

    async Chain Start()
    {
        if (!FlagBoolCheck("VIOLINIST_MUSIC"))
            StopSong(0.5f);
        SendCustomEvent(FlagBoolCheck("VIOLINIST_INSPIRED") ? "VIOLINIST_WRITING" : "VIOLINIST_PLAYING");
        RoomStartDone();
    }

    async Chain Play()
    {
        while (true)
        {
            await Delay(playing, 1);
            PlaySound("FX_VIOLINIST_MISTAKES");
            await Delay(playing, 1);
            await Attempt("violinist", "Violinist-playing-1", 3.4f);
            await Attempt("violinist", "Violinist-playing-2", 4.25f);
            await Attempt("violinist", "Violinist-playing-3", 6);
        }
    }

    async Chain Attempt(string who, [Names(Named.Move)] string movement, float seconds)
    {
        _ = PlayCharacterCustomAnimation(who, movement);
        await Delay(playing, seconds);
        _ = ShowFloatingText(FT_VIOLINIST, "FT_VIOLINIST_VIOLINIST_ROOM_0" + RandomInt(1, 5), MutterSeconds);
        await Delay(playing, 3.5f);
    }

    async Chain StopPlaying()
    {
        StopSound("FX_VIOLINIST_MISTAKES");
        if (IsInState("Violinist-playing-1") || IsInState("Violinist-playing-2") || IsInState("Violinist-playing-3"))
        {
            PlaySound("FX_VIOLINIST_INTERRUPTED");
            _ = PlayCharacterCustomAnimation("violinist", "Violinist-idle-right-violin");
        }
        HideFloatingText(FT_VIOLINIST);
        SendCustomEvent("VIOLINIST_EVENT_STOP");
        DialogResume();
    }

    bool IsInState(string state) => IsAnimatorInState(VIOLINIST, state);

    async Chain Resume()
    {
        DialogResume();
        await (FlagBoolCheck("VIOLINIST_MUSIC") ? Write() : Play());
    }

    async Chain ChooseGreeting()
    {
        var chosen = RandomFrom(greetings);
        foreach (var greeting in greetings)
            FlagBoolSet(greeting, greeting == chosen);
        DialogResume();
    }

    /// <summary>The pieces are counted, in whatever order they come.</summary>
    async Chain SeeMannequin()
    {
        SendCustomEvent("VIOLINIST_STOP_PLAYING");
        var isFirst = Once("mannequin_1");
        if (!isFirst && Once("mannequin_2_3"))
        {
            await Think("MANEQUIN_NOTYET_2");
        }
        else
        {
            FlagBoolSet("VIOLINIST_MANNEQUIN_01", isFirst);
            CharacterLookAtDirection("Varaza", UpLeft);
            if (!isFirst)
                _ = PlayCharacterCustomAnimation("violinist", "Violinist-sees-her");
            await PlayDialog("ep3_violinist_mannequin");
        }
        SendCustomEvent("VIOLINIST_RESUME");
        CutsceneEnd();
    }

    async Chain TalkOn()
    {
        FlagBoolSet("VIOLINIST_IGNORE_WRITING", true);
        _ = PlayDialog("ep3_violinist");
    }

    /// <summary>The talk waits for it, so that nobody can leave before he has both things.</summary>
    async Chain HandOver()
    {
        FlagBoolSet("VIOLINIST_MUSIC", true);
        FlagBoolSet("VIOLINIST_CHANGE_CONVERSATION", true);
        _ = PlayCharacterCustomAnimation("violinist", "Violinist-giving");
        await Delay(0.5f);
        await MoveCharacter("Varaza", RP_VIOLINIST);
        await PlayCharacterAnimation("Varaza", PickPing);
        _ = PlayCustomAnimation("violinist", "Violinist-idle-right-noViolin");
        InventoryAddItem("INV_VIOLIN");
        InventoryAddItem("INV_MAUSOLEUMKEY");
        _ = PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        FlagBoolSet("VIOLINIST_INSPIRED", true);
        DialogResume();
    }

    async Chain Write()
    {
        _ = PlayCustomAnimation("violinist", "Violinist-idle-writing");
        while (true)
        {
            PlaySound("FX_WRITING", loop: true);
            await Delay(writing, RandomFloat(1.75f, 4));
            StopSound("FX_WRITING", 0.25f);
            await ShowFloatingText(
                FT_VIOLINIST,
                RandomFrom("VIOLINIST_1", "VIOLINIST_2", "VIOLINIST_3", "VIOLINIST_4", "VIOLINIST_5", "VIOLINIST_6"),
                MutterSeconds
            );
        }
    }

    /// <summary>A hidden text never ends, so the writing stops in either of its waits.</summary>
    async Chain StopWriting()
    {
        _ = PlayCustomAnimation("violinist", "Violinist-idle-right-noViolin");
        HideFloatingText(FT_VIOLINIST);
        StopSound("FX_WRITING", 0.25f);
        StopDelay(writing);
        DialogResume();
    }

    /// <summary>It is the last entry of the talk, which is put away rather than resumed.</summary>
    async Chain ResumeWriting()
    {
        ShowDialogueFrame(false);
        CutsceneEnd();
        ShowInventory(true);
        await Write();
    }

    async Chain Exit()
    {
        StopSound("FX_VIOLINIST_MISTAKES", 0.5f);
        await ExitStopping(0.25f, "FX_WRITING");
    }
}
