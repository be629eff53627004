namespace Lantern.Graphs;

/// <summary>The doctor calls at the inspector's lodgings. The talk asks for three pictures and a letter, and never ends.</summary>
public sealed class ep4_room_veridovadeHouse : Graph
{
    public ep4_room_veridovadeHouse()
    {
        OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce);
        OnCustomEvent("BACKGROUND_FRONT_DOOR", () => Show("background-front-door"));
        OnCustomEvent("BACKGROUND_HALL", () => Show("background-hall"));
        OnCustomEvent("BACKGROUND_CORRIDOR", () => Show("background-corridor"));
        OnCustomEvent("VERIDOVADE_LETTER", ReadLetter);
    }

    async Chain Start()
    {
        await RoomIsSeen();
        await PlayDialog("ep4_veridovadeHouse");
        RoomStartDone();
    }

    async Chain Show([Names(Named.Object), Names(Named.Shown)] string picture)
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        await FadeOut(0.5f);
        await Delay(0.5f);
        EnableObject(picture);
        await FadeIn(0.75f);
        await Delay(3);
        await FadeOut(0.75f);
        DisableObject(picture);
        await FadeIn(0);
        CutsceneEnd();
        DialogResume();
    }

    async Chain ReadLetter()
    {
        ShowDialogueFrame(false);
        await ShowPaperUI("FINAL_LETTER");
        ShowInventory(false);
        EnableObject("QEV-logo");
        PlaySound("FX_LOGOHIT");
        await Delay(3);
        await FadeOut(4);
        LoadRoom("ep4_fog", fadeOut: false);
    }
}
