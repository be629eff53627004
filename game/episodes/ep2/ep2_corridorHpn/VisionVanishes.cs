namespace Lantern.Graphs;

/// <summary>He comes too near: lightning, the sound breaks off, and the figure turns its back on him.</summary>
public abstract class VisionVanishes : Graph
{
    protected VisionVanishes(
        [Names(Named.Sound)] string sound,
        [Names(Named.Object)] string figure,
        [Names(Named.Here)] string leaving,
        [Names(Named.Here), Names(Named.Shown)] string seat
    ) => OnTriggerOnce(() => Vanish(sound, figure, leaving, seat));

    async Chain Vanish(string sound, string figure, string leaving, string seat)
    {
        var errand = Errand;
        CutsceneStart();
        _ = SetAnimatorState("Flash", "Flash");
        AbortMovement("VarazaLamp");
        StopSound(sound);
        PlaySound("FX_ROOM_HIPNOSIS_LIGHTINGBOLT");
        DisableObject(figure);
        EnableObject(seat);
        _ = SetAnimatorState(leaving, "Leaves");
        await Delay(1.5f);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
