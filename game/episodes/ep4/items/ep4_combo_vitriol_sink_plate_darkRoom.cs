namespace Lantern.Graphs;

/// <summary>The first bath of the plate.</summary>
public sealed class ep4_combo_vitriol_sink_plate_darkRoom : DarkRoomGraph
{
    public ep4_combo_vitriol_sink_plate_darkRoom() =>
        OnCombine("CMB_SINK", () => FlagBoolCheck("BLACKENVELOPE_IN_SINK") ? Pour() : ThinkInCutscene("VITRIOL_PLATE_FIRST"));

    async Chain Pour()
    {
        CutsceneStart();
        await ReachOut();
        _ = PlayCharacterCustomAnimation("varazaDarkRoom", "PoursVitriol");
        await PlaySoundToEnd("FX_VITRIOL_POUR");
        await DrawBack();
        await ThinkOverPlate("VITRIOL_OK", "ComesAndGoes");
        FlagBoolSet("VITRIOL_APPLIED", true);
        CutsceneEnd();
    }
}
