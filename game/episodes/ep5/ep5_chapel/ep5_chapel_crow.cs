namespace Lantern.Graphs;

/// <summary>It does not like being pointed at.</summary>
public sealed class ep5_chapel_crow : Ep5ChapelRevealGraph
{
    public required SceneObject CrowCameraBounds;

    public ep5_chapel_crow() => OnCustomEvent("ON_CROW_HOVER", FlyOff);

    async Chain FlyOff()
    {
        CutsceneStart();
        AbortMovement("Zizuvuraz");
        PlaySound("SFX_CHAPEL_CROW", Self);
        _ = SetState(Self, "Flying");
        await Delay(2.1f);
        DisableObject(Self);
        await RevealFarEnd(CrowCameraBounds);
        CutsceneEnd();
        EnableObject("INT_CHAPEL_CROSS");
    }
}
