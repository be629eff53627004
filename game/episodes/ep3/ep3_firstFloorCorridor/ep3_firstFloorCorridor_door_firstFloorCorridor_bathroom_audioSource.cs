namespace Lantern.Graphs;

/// <summary>The record, as it is heard through the bathroom door.</summary>
public sealed class ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_audioSource : Graph
{
    public ep3_firstFloorCorridor_door_firstFloorCorridor_bathroom_audioSource() => OnCustomEvent("GRAMOPHONE_SOUND", Play);

    async Chain Play()
    {
        if (FlagBoolCheck("SOUND_LAUGH"))
            PlaySound("FX_GRAM_LOOP1_OUT", Self, loop: true);
        else if (FlagBoolCheck("SOUND_CRY"))
            PlaySound("FX_GRAM_LOOP2_OUT", Self, loop: true);
    }
}
