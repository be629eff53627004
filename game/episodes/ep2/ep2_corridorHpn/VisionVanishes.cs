namespace Lantern.Graphs;

/// <summary>He comes too near: lightning, and the figure is gone with its sound.</summary>
public abstract class VisionVanishes : Graph
{
    protected VisionVanishes([Names(Named.Sound)] string sound, [Names(Named.Object)] string figure) => OnTrigger(enter: _ => Vanish(sound, figure));

    async Chain Vanish(string sound, string figure)
    {
        CutsceneStart();
        DisableObject(Self);
        _ = SetAnimatorState("Flash", "Flash");
        AbortMovement("VarazaLamp");
        StopSound(sound);
        PlaySound("FX_ROOM_HIPNOSIS_LIGHTINGBOLT");
        DisableObject(figure);
        await Delay(1.5f);
        CutsceneEnd();
    }
}
