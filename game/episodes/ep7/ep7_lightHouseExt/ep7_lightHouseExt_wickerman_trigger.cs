namespace Lantern.Graphs;

/// <summary>The burning wicker man comes down as he goes by.</summary>
public sealed class ep7_lightHouseExt_wickerman_trigger : Graph
{
    public ep7_lightHouseExt_wickerman_trigger() => OnTriggerOnce(Fall);

    async Chain Fall()
    {
        var errand = Errand;
        AbortMovement();
        LogicClearPendants();
        var halt = Player?.Position;
        var fallen = SetAnimatorState("GFX_WICKERMAN_LIGHTHOUSEEXT_BURNING", "falling");
        PlaySound("SFX_WICKERMAN_FALLS");
        _ = SetState("WICKERMAN_HANG_SOUND", "Inactive");
        EnableObject("FALLEN_WICKERMAN_OBSTACLE");
        await fallen;
        DisableAllChildren("WICKERMAN_LIGHTHOUSEEXT_BURNING");
        EnableAllChildren("WICKERMAN_LIGHTHOUSEEXT_FLOOR");
        EnableFastTravel("DOOR_LIGHTHOUSEEXT_MAP", true);

        // unless he has found something else to do meanwhile
        await PlayerIsFree();
        if (Errand == null && Player?.Position == halt)
            GoOnTo(errand);
    }
}
