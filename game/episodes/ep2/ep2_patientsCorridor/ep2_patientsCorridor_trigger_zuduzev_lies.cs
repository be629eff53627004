namespace Lantern.Graphs;

/// <summary>He finds the bed empty, and outside a coffin begins to knock.</summary>
public sealed class ep2_patientsCorridor_trigger_zuduzev_lies : Graph
{
    public ep2_patientsCorridor_trigger_zuduzev_lies() => OnTriggerOnce(Notice);

    async Chain Notice()
    {
        PlaySound("FX_FEAR_ZIRIDUR");
        FlagBoolSet("FRANK_LIES", true);
        // a coffin that has been opened knocks no more
        FlagBoolSet("COFFIN_CLOSED_RECLAIM", !FlagBoolCheck("MOTHER_ELIZABETH_GONE"));
    }
}
