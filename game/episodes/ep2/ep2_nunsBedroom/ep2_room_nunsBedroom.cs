namespace Lantern.Graphs;

/// <summary>The nuns' bedroom, where Sister Agnes prays after the miracle, and the morphine waits for a reason to take it.</summary>
public sealed class ep2_room_nunsBedroom : Ep2RoomGraph
{
    const int LinesOfPrayer = 8;

    public required List<SceneObject> Spawpoints;
    public required SceneObject AGNES_FT;

    public ep2_room_nunsBedroom()
    {
        OnRoom(Awake, () => StartWith("FX_AMBIENCE_NUNSROOM"), () => ExitStopping(0, "FX_AMBIENCE_NUNSROOM"), GiveDebugItems);
        OnCustomEvent("AGNES_FLOATING_TEXT", Pray);
    }

    async Chain Awake()
    {
        await SpawnVaraza(Spawpoints);
        if (FlagBoolCheck("SISTER_AGNES_GONE"))
        {
            SendCustomEvent("AGNES_FLOATING_TEXT", toAll: true);
            if (Once("ENABLE_SISTER_AGNES_IN_NUNS_BEDROOM_ONCE"))
                EnableAllChildren("ACT_AGNES_NB");
        }
        if (FlagBoolCheck("THE_GOOD_DOCTOR") && Once("ENABLE_MORPHINE_REACT_ONCE"))
        {
            DisableObject("INT_MORPHINE");
            EnableObject("INT_MORPHINE2");
        }
        RoomAwakeDone();
    }

    async Chain Pray()
    {
        while (true)
        {
            for (var line = 1; line <= LinesOfPrayer; line++)
                await ShowFloatingText(AGNES_FT, "AGNES_LINE_" + line, 2);
            await Delay(5);
        }
    }
}
