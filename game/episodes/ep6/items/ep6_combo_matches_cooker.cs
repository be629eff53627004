namespace Lantern.Graphs;

public sealed class ep6_combo_matches_cooker : Graph
{
    public ep6_combo_matches_cooker() => OnCombine("CMB_COOKER", Light);

    async Chain Light()
    {
        CutsceneStart();
        if (Once("COOKER_LIGHTED"))
        {
            await PlayCharacterAnimation("", Crouch, Orientation.NormalRight);
            await PlaySoundToEnd("SFX_MATCH_BOILER");
            FlagBoolSet("LIGHT_COOKER", true);
            _ = SetState("GFX_COOKER", "Lit");
            PlaySound("SFX_COOKER", loop: true);
            await PlayCharacterAnimation("", RiseUp, Orientation.NormalRight, backToIdle: true);
        }
        else
            await Think("COOKER_ALREADY_LIT");
        CutsceneEnd();
    }
}
