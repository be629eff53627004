namespace Lantern.Graphs;

/// <summary>Steam shows what is written on the mirror, and the letter gains a line.</summary>
public sealed class ep6_combo_hotteapot_mirror : LetterClueGraph
{
    public ep6_combo_hotteapot_mirror()
    {
        OnCombine("CMB_MIRROR", () => TeapotIsHot() ? Steam() : ShowNothing());
        OnCustomEvent("HOTTEAPOT_EXTINGUISHED", Cool);
    }

    async Chain Steam()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_TEAPOT");
        // nothing else has to warm it any more
        DisableObjects("INT_MIRROR1", "CMB_MIRROR");
        EnableObject("INT_MIRROR2");
        await PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        await SetState("GFX_MIRROR", "transition");
        _ = SetState("GFX_MIRROR", "enabled");
        PlaySong("SILENCE_SONG", false);
        await PlayCharacterAnimation("", PickPong, Orientation.UpLeft);
        StopSound("SFX_TEAPOT_STEAMING", 1);
        FlagBoolSet("TEAPOT_SOLVED", true);
        await Think("MIRROR_MESSAGE_DISCOVERED");
        await Think("CLUE_ADDED");
        DisableObject("INT_PORTRAIT1");
        EnableObject("INT_PORTRAIT2");
        await WriteClue(2);
        CutsceneEnd();
        InspectDone();
    }

    protected override void AfterWriting() => PlaySong("PLAYLIST_PUZZLE_2", false);

    async Chain ShowNothing()
    {
        CutsceneStart();
        await Think("COLDTEAPOT_MIRROR_REACT");
        CutsceneEnd();
    }

    /// <summary>The news waits for the end of a cutscene, and in that time the teapot may have been boiled again.</summary>
    async Chain Cool()
    {
        if (TeapotIsHot())
            return;
        var wasShown = IsUIVisible();
        AbortMovement();
        CutsceneStart();
        StopSound("SFX_TEAPOT_STEAMING", 2);
        await Think("INV_TEAPOT_COLD_AGAIN");
        CutsceneEnd();
        ShowInventory(wasShown);
    }
}
