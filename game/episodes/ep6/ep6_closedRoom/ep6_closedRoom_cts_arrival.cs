/*
 * Plays the first arrival, when ep6_room_closedRoom calls In with the standing point and the
 * double. The screen goes dark, the player is exchanged for the double, the search and the talk
 * follow, and the player is brought back before Out is raised.
 */
namespace Lantern.Graphs;

/// <summary>He fetches Rizadavu, who finds the old man's notes.</summary>
public sealed class ep6_closedRoom_cts_arrival : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(SceneObject zizuvuraz_CTS_SP, SceneObject zizuvuraz_fake)
    {
        CutsceneStart();
        await Delay(2);
        await Think("ZIZUVURAZ_CLOSED_ROOM_CTS_THINK");
        ShowInventory(false);
        await Delay(1);
        await FadeOut(2);
        MakeInvisible(Player);
        // his words appear over him, so he stands where his double does
        TeleportCharacter("Zizuvuraz", zizuvuraz_CTS_SP);
        // The exchange stands between FadeOut and the FadeIn inside Search, so nobody is seen to
        // appear or vanish.
        EnableAllChildren("RIZADAVU_CLOSEDROOM");
        EnableAllChildren("FAKEZIZUVURAZ_CLOSEDROOM");
        CameraFollowObject(zizuvuraz_fake, true);
        await Search();
        await PlayDialog("ep6_rizadavu_closedroom");
        CutsceneStart();
        await Delay(1);
        _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "searching");
        TeleportCharacter("Zizuvuraz", zizuvuraz_CTS_SP, Orientation.UpLeft);
        MakeVisible(Player);
        CameraFollowObject(Player, true);
        DisableAllChildren("FAKEZIZUVURAZ_CLOSEDROOM");
        CutsceneEnd();
        Raise(Out);
    }

    async Chain Search()
    {
        await Delay(2);
        PlaySound("SFX_SEARCHING_PAPER_CLOSEDROOM");
        _ = SetAnimatorState("GFX_FLYING_PAPERS", "Fly");
        // The light starts to return 1.5 s into the 2.2 s flight of the papers, so the last of
        // them still fall as the picture comes up.
        await Delay(1.5f);
        _ = SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "searching");
        await FadeIn(2);
        await Delay(2);
        await SetAnimatorState("GFX_RIZADAVU_CLOSEDROOM", "takepaper");
    }
}
