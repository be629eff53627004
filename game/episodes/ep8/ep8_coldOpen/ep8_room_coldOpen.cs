namespace Lantern.Graphs;

public sealed class ep8_room_coldOpen : Graph
{
    public ep8_room_coldOpen() => OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce);

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneEnd();
        await PlayDialog("ep8_coldopen_playwright_1");
        DisableObject("GFX_COLDOPEN1");
        EnableObject("GFX_COLDOPEN2");
        await PlayDialog("ep8_coldopen_playwright_2");
        DisableObject("GFX_COLDOPEN2");
        EnableObject("GFX_COLDOPEN3");
        await PlayDialog("ep8_coldopen_playwright_3");
        DisableObject("GFX_COLDOPEN3");
        EnableObject("GFX_COLDOPEN4");
        await PlayDialog("ep8_coldopen_playwright_4");
        ShowInventory(false);
        LoadRoom("ep8_opening", fadeOut: true);
    }
}
