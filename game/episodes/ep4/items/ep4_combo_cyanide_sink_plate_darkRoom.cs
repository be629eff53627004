namespace Lantern.Graphs;

/// <summary>The second bath of the plate. Given first, it costs only the achievement.</summary>
public sealed class ep4_combo_cyanide_sink_plate_darkRoom : DarkRoomGraph
{
    public ep4_combo_cyanide_sink_plate_darkRoom() =>
        OnCombine("CMB_SINK", () => FlagBoolCheck("BLACKENVELOPE_IN_SINK") ? Pour() : ThinkInCutscene("CYANIDE_PLATE_FIRST"));

    async Chain Pour()
    {
        CutsceneStart();
        await ReachOut();
        _ = PlayCharacterCustomAnimation("varazaDarkRoom", "PoursCyanide");
        await PlaySoundToEnd("FX_CYANIDE_POUR");
        await Delay(0.5f);
        await DrawBack();
        if (FlagBoolCheck("VITRIOL_APPLIED"))
        {
            await ThinkOverPlate("CYANIDE_OK", "Stays");
            FlagBoolSet("VITRIOL_CYANIDE_COMBINATION", true);
        }
        else
        {
            await ThinkOverPlate("CYANIDE_WRONG", "Blank");
            FlagBoolSet("VITRIOL_APPLIED", false);
            FlagBoolSet("ALCHEMIST_FAILED", true);
        }
        CutsceneEnd();
    }
}
