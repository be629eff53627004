namespace Lantern.Graphs;

/// <summary>Holds the right arrangement, and tests it when the pull asks.</summary>
public sealed class ep6_room_silhouettes : CloseUpGraph
{
    public string WinStatePic1 = "";
    public string WinStatePic2 = "";
    public string WinStatePic3 = "";
    public string WinStatePic4 = "";

    public ep6_room_silhouettes() => OnCustomEvent("CHECK_SOLVED", Test);

    protected override void Begin()
    {
        Nested<mansion_nomusic_zone>().In();
        // a picture that was left while it turned has come round since
        for (var picture = 1; picture <= 4; picture++)
            _ = SetState("GFX_PICTURE" + picture, Side(picture));
    }

    static string Side(int picture) => GetState("GFX_PICTURE" + picture) is "SideA" or "TurningToA" ? "SideA" : "SideB";

    async Chain Test()
    {
        if ((Side(1), Side(2), Side(3), Side(4)) != (WinStatePic1, WinStatePic2, WinStatePic3, WinStatePic4))
            return;
        DisableObjects("INT_PICTURE1", "INT_PICTURE2", "INT_PICTURE3", "INT_PICTURE4", "INT_SWITCH");
        FlagBoolSet("SILHOUETTES_SOLVED", true);
        CutsceneStart();
        PlaySound("SFX_SILHOUETTES_SOLVED");
        await Delay(2);
        LoadRoom("ep6_closedRoom", true);
    }
}
