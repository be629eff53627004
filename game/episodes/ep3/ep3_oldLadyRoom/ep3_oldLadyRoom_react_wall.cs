namespace Lantern.Graphs;

/// <summary>The game at the wall. Each time he turns round the room is another; the last time she is gone and a mask lies there.</summary>
public sealed class ep3_oldLadyRoom_react_wall : Graph
{
    static readonly Color rhymeColor = new(162 / 255f, 137 / 255f, 90 / 255f);

    public required SceneObject Text;

    public ep3_oldLadyRoom_react_wall()
    {
        OnReact(Begin);
        OnCustomEvent("FINISH_MINIGAME", Finish);
        OnCustomEvent("MINIGAME_SCENE_0", SeePiano);
        OnCustomEvent("MINIGAME_SCENE_1", SeeTheatre);
        OnCustomEvent("MINIGAME_SCENE_2", SeeRedRoom);
    }

    async Chain Begin()
    {
        await HideFace("Varaza", "VarazaFacingWall");
        ShowInventory(false);
        await ShowRhyme();
        await TurnRound("Varaza", "VarazaNotFacingWall", 0.5f);
        await TapOnTo("MINIGAME_SCENE_0");
    }

    async Chain SeePiano()
    {
        await HideFace("Varaza", "VarazaFacingWall");
        PlaySound("FX_OLD_LADY_UN_DOS_TRES_2");
        DisableObject("oldLady");
        await ShowRhyme();
        DisableObjects("altbg0-hi-res-16-9", "PlayerTintVaraza");
        EnableObjects("altbg1-hi-res-16-9", "PlayerTintVaraza2");
        await TurnRound("Varaza", "VarazaNotFacingWall1");
        PlaySound("FX_OLD_LADY_PIANO_IN_ROOM");
        await TapOnTo("MINIGAME_SCENE_1");
    }

    async Chain SeeTheatre()
    {
        await HideFace("Varaza", "VarazaFacingWall1");
        PlaySound("FX_OLD_LADY_UN_DOS_TRES_3");
        await ShowRhyme();
        DisableObject("altbg1-hi-res-16-9");
        EnableObject("altbg2-hi-res-16-9");
        await TurnRound("Varaza", "VarazaNotFacingWall2");
        PlaySound("FX_OLD_LADY_IN_THEATRE");
        await TapOnTo("MINIGAME_SCENE_2");
    }

    async Chain SeeRedRoom()
    {
        await HideFace("Varaza", "VarazaFacingWall2");
        PlaySound("FX_OLD_LADY_UN_DOS_TRES_4");
        await ShowRhyme();
        DisableObject("altbg2-hi-res-16-9");
        EnableObject("altbg3-hi-res-16-9");
        await TurnRound("Varaza", "VarazaNotFacingWall3");
        PlaySound("FX_OLD_LADY_RED_ROOM");
        PlaySound("FX_SCARY_OVERWHELM_4");
        await TapOnTo("FINISH_MINIGAME");
    }

    async Chain Finish()
    {
        await HideFace("Varaza", "VarazaFacingWall3", pause: 0.7f);
        DisableObjects("altbg3-hi-res-16-9", "PlayerTintVaraza2");
        EnableObjects("BACKGROUND_OLD_LADY_ROOM", "INT_WORN_PLACE", "INT_MASK_BROKEN", "gfx_Mask_Broken_Scene", "PlayerTintVaraza3");
        EnableObjects("INT_SHADOWS_AFTER_GAME", "INT_OLD_LADY_SHADOW");
        DisableObject("INT_CREEPING_SHADOWS");
        DisableObject(Self);
        _ = PlayCharacterAnimation("Varaza", Idle, Orientation.NormalLeft, backToIdle: true);
        await FadeIn(0.5f);
        await Think("AFTER_OLD_LADY_MINIGAME");
        _ = PlayCharacterAnimation("Varaza", Idle, Orientation.NormalLeft, backToIdle: true);
        FlagBoolSet("OLD_LADY_MINIGAME_DONE", true);
        Savegame();
        CutsceneEnd();
        ReactDone();
    }

    async Chain HideFace(string who, [Names(Named.Move)] string movement, float pause = 0.4f)
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation(who, movement);
        await FadeOut(0.5f);
        await Delay(pause);
    }

    Chain ShowRhyme() => TellOnLabel(Text, "OLD_LADY_WALL_MINIGAME", 0.2f, 0.2f, rhymeColor);

    async Chain TurnRound(string who, [Names(Named.Move)] string movement, float fade = 0.3f)
    {
        await PlayCharacterCustomAnimation(who, movement);
        await FadeIn(fade);
    }

    async Chain TapOnTo(string nextScene)
    {
        CutsceneStart();
        await WaitForClick();
        SendCustomEvent(nextScene);
    }
}
