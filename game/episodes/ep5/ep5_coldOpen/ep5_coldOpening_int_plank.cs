namespace Lantern.Graphs;

/// <summary>One plank. What is said, and how dark it gets, follows the count and not the plank.</summary>
public sealed class ep5_coldOpening_int_plank : Graph
{
    public required SceneObject SHADE_WITH_HOLES_TO_QUIT;

    [Names(Named.Shown)]
    public required SceneObject SHADE_WITHOUT_HOLES_TO_PUT;

    [Names(Named.Shown)]
    public required SceneObject PLANK_BOARDUP_IN_WALL;
    public required SceneObject PLANK_TO_QUIT_FROM_FLOOR;

    /// <summary>Where he stands to nail it, and how.</summary>
    public required SceneObject BesideWindow;
    public LookAtDirections Facing;

    [Names(Named.Move)]
    public string Nailing = "";

    public ep5_coldOpening_int_plank()
    {
        OnReact(Nail);
        OnCustomEvent("KOHNECOLOR1", () => Tint(88, 76));
        OnCustomEvent("KOHNECOLOR2", () => Tint(68, 58));
        OnCustomEvent("KOHNECOLOR3", () => Tint(51, 44));
    }

    async Chain Nail()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Delay(0.2f);
        await PutUp();
        await FadeOut(0.3f);
        PlaySound("SFX_COLDOPEN_WINDOW");
        MakeInvisible(Self);
        var count = (int)FlagNumberGet("COLD_OPEN_SHOW_TITLE_ORDER") + 1;
        FlagNumberSet("COLD_OPEN_SHOW_TITLE_ORDER", count);
        SendCustomEvent("KOHNECOLOR" + count, toAll: true);
        if (count == 4)
            await FallSilent();
        await ShowTitleUI("COLDOPEN_SHOWPAPER" + count);
        await SetState("COLDOPENING_LIGHTCONTROL", "Opacity_" + count);
        await (count == 4 ? Leave() : StandBack(count));
    }

    /// <summary>The first blows are seen, the others only heard.</summary>
    async Chain PutUp()
    {
        MakeInvisible(PLANK_TO_QUIT_FROM_FLOOR);
        ChangeAnimatorController("", "WITH_PLANK");
        await MoveCharacter("", BesideWindow);
        ChangeAnimatorController("", "EMPTY_HANDED");
        CharacterLookAtDirection("", Facing);
        BoardUp();
        PlaySound("SFX_COLDOPEN_WINDOW");
        await PlayCharacterCustomAnimation("", Nailing);
    }

    async Chain FallSilent()
    {
        StopSound("AMB_COLDOPENING", 3);
        SendCustomEvent("DOOR_KNOCK_EVENT_FINISH", toAll: true);
        _ = SetAnimatorState("GFX_LAST_LIGHT", "GoesOut");
        await Delay(4);
    }

    /// <summary>The plank takes its stripe of day off the floor.</summary>
    void BoardUp()
    {
        MakeInvisible(SHADE_WITH_HOLES_TO_QUIT);
        MakeVisible(SHADE_WITHOUT_HOLES_TO_PUT);
        MakeVisible(PLANK_BOARDUP_IN_WALL);
    }

    async Chain StandBack(int count)
    {
        if (count == 3)
            SendCustomEvent("DOOR_KNOCK_EVENT", toAll: true);
        await FadeIn(0.3f);
        await PlayCharacterAnimation("", PickPong);
        CutsceneEnd();
        ReactDone();
    }

    async Chain Leave()
    {
        await Delay(2);
        LoadRoom("ep5_opening", fadeOut: false);
    }

    static async Chain Tint(float red, float rest) => ChangeCharacterColor(Player, new(red / 255, rest / 255, rest / 255));
}
