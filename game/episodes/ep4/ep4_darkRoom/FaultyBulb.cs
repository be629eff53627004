namespace Lantern.Graphs;

/// <summary>Once set off, the red bulb hums for as long as it burns and he is there to hear it.</summary>
public sealed class FaultyBulb : Graph
{
    public FaultyBulb() => OnCustomEvent("SOUND_FAULTY_BULB", Hum);

    async Chain Hum()
    {
        while (FlagBoolCheck("DARKROOM_RED") && CurrentRoom == "ep4_darkRoom")
            await PlaySoundToEnd("FX_BULB");
    }
}
