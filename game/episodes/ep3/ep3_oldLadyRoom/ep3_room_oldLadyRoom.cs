namespace Lantern.Graphs;

/// <summary>The old lady's room; it moves her as her conversation asks, up to the game at the wall.</summary>
public sealed class ep3_room_oldLadyRoom : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_oldLady1;
    public required SceneObject wp_oldLady2;
    public required SceneObject wp_oldLady3;
    public required SceneObject RP_OLD_LADY;

    /// <summary>The talk goes on meanwhile, and may ask for the second walk before this one is over.</summary>
    Chain firstWalk = Chain.Done;

    public ep3_room_oldLadyRoom()
    {
        OnRoom(Awake, Start, Exit, Debug);
        OnCustomEvent("MOVE_OLD_LADY_WP_1", SetOut);
        OnCustomEvent("MOVE_OLD_LADY_WP_2", WalkOn);
        OnCustomEvent("MOVE_OLD_LADY_WP_3", () => ResumeAfter(TakeHerPlace()));
        OnCustomEvent("VARAZA_LOOK_OLD_LADY", () => Turn("Varaza", "oldLady"));
        OnCustomEvent("OLD_LADY_LOOK_VARAZA", () => Turn("oldLady", "Varaza"));
        OnCustomEvent("START_COUNTING_VARAZA", OfferWall);
    }

    async Chain Awake()
    {
        SetRallypoint("oldLady", RP_OLD_LADY);
        await AwakeWith(Spawpoints, "varaza", "varaza");
    }

    async Chain Start()
    {
        StopSong(0.5f);
        if (Once("FIRST_TIME_OLD_LADY"))
            await ThinkInCutscene("TRIGGER_OLD_LADY");
        else if (FlagBoolCheck("OLD_LADY_MINIGAME_DONE"))
            LeaveHerGone();
        else
            RP_OLD_LADY.LocalPosition = new(-0.975f, 0.18f, 0);
        RoomStartDone();
    }

    /// <summary>The room has kept the light of her game.</summary>
    static void LeaveHerGone()
    {
        DisableObjects("oldLady", "OldLady-background", "trigger_oldLady", "PlayerTintVaraza");
        EnableObject("PlayerTintVaraza3");
    }

    async Chain SetOut()
    {
        DisableObject("trigger_oldLady");
        EnableObject(GetCharacter("oldLady"));
        DisableObject("OldLady-background");
        firstWalk = WalkToFirstPoint();
        DialogResume();
    }

    async Chain WalkToFirstPoint()
    {
        await MoveCharacter("oldLady", wp_oldLady1);
        EnableObject("NavObstacle_oldLadyRoom");
    }

    async Chain WalkOn()
    {
        await firstWalk;
        DisableObjects("NavObstacle_oldLadyRoom", "OldLady-background");
        EnableObject("oldLady");
        await ResumeAfter(MoveCharacter("oldLady", wp_oldLady2));
    }

    async Chain TakeHerPlace()
    {
        await MoveCharacter("oldLady", wp_oldLady3);
        RP_OLD_LADY.LocalPosition = new(0.5f, 0.7f, 0);
    }

    static async Chain ResumeAfter(Chain walk)
    {
        await walk;
        DialogResume();
    }

    async Chain Turn([Names(Named.Character)] string who, [Names(Named.Character)] string to)
    {
        CharacterLookAt(who, GetCharacter(to));
        DialogResume();
    }

    async Chain OfferWall()
    {
        DisableObject("INT_WORN_PLACE");
        EnableObject("INT_WALL");
        DialogResume();
    }

    async Chain Exit()
    {
        FlagBoolSet("WAITING_VARAZA", false);
        await ExitStopping(1, "FX_SCARY_OVERWHELM_4");
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        if (FlagBoolCheck("OLD_LADY_MINIGAME_DONE"))
        {
            FlagBoolSet("FIRST_TIME_OLD_LADY", true);
            EnableObjects("INT_MASK_BROKEN", "gfx_Mask_Broken_Scene");
        }
        if (FlagBoolCheck("OLD_LADY_MINIGAME_READY"))
        {
            EnableObject("INT_WALL");
            await TakeHerPlace();
        }
    }
}
