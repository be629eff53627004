namespace Lantern.Graphs;

/// <summary>He lends the telescope back for one look, which puts the cliff house on the map.</summary>
public sealed class ep6_cliff_actor_fisherman : Graph
{
    public ep6_cliff_actor_fisherman()
    {
        OnActor(() => Converse("ep6_fisherman"));
        OnCustomEvent("ZIZUVURAZ_LOOK_THROUGH_TELESCOPE", LookThrough);
        OnCustomEvent("DLG_FISHERMAN_NEW_AREA_UNLOCK", ShowTheWay);
    }

    async Chain LookThrough()
    {
        CutsceneStart();
        await SetAnimatorState("GFX_FISHERMAN", "fisherman-giving-telescope");
        await FadeOut(1);
        EnableObject("CliffHouseTelescope");
        ShowDialogueFrame(false);
        await FadeIn(1);
        await Delay(2);
        DialogResume();
    }

    async Chain ShowTheWay()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        _ = SetState("GFX_FISHERMAN", "fisherman-telescope");
        FlagStringSet("MAP_RETURN_TO_ROOM", "EP6_CLIFFHOUSEEXT");
        DialogResume();
        LoadRoom("ep6_map", fadeOut: true);
    }
}
