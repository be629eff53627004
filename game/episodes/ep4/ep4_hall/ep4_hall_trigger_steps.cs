namespace Lantern.Graphs;

/// <summary>Somebody walks overhead.</summary>
public sealed class ep4_hall_trigger_steps : Graph
{
    public ep4_hall_trigger_steps() => OnTriggerOnce(Hearken);

    async Chain Hearken()
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement("Varaza");
        _ = SetAnimatorState("GFX_FOOTSTEPS", "PassOverhead");
        PlaySound("FX_SCARY_FOOTSTEPS");
        await Think("CTS_FOOTSTEPS");
        CutsceneEnd();
        GoOnTo(errand);
    }
}
