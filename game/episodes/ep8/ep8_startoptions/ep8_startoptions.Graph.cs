namespace Lantern.Graphs;

public sealed class ep8_startoptions : Graph
{
    public ep8_startoptions()
    {
        OnRoom(Awake, Start, ExitAtOnce, onOwnObject: true);
        OnCustomEvent("TRANSLATE_TEXTS", Write);
    }

    async Chain Awake()
    {
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        RoomAwakeDone();
    }

    async Chain Write()
    {
        _ = ShowFloatingText(FindObject("FT_HEADPHONES_ETC"), "STARTOPS_HEADPHONES");
        _ = ShowFloatingText(FindObject("FT_ACCESSIBILITY"), "STARTOPS_ACCESSIBILITY");
        _ = ShowFloatingText(FindObject("FT_WHILEPLAYING"), "STARTOPS_WHILEPLAYING");
        _ = ShowFloatingText(FindObject("FT_F1_DYSLEXIA"), "STARTOPS_DYSLEXIA");
        _ = ShowFloatingText(FindObject("FT_F2_CC"), "STARTOPS_CC");
        _ = ShowFloatingText(FindObject("FT_CONTINUE"), "STARTOPS_CONTINUE");
    }

    async Chain Start()
    {
        ShowInventory(false);
        await WaitForClick();
        LoadRoom("ep8_coldOpen2", fadeOut: true);
    }
}
