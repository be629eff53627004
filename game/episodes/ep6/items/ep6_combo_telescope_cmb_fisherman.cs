namespace Lantern.Graphs;

public sealed class ep6_combo_telescope_cmb_fisherman : Graph
{
    public ep6_combo_telescope_cmb_fisherman() =>
        OnCombine("CMB_FISHERMAN", () =>
            FlagBoolCheck("DLG_FISHERMAN_ONCE") ? Give() : TalkFirst("TELESCOPE_BEFORE_TALK_FISHERMAN", "ACT_FISHERMAN", "DLG_FISHERMAN_ONCE", Give)
        );

    async Chain Give()
    {
        CutsceneStart();
        CharacterLookAtDirection("", Right);
        _ = PlayCharacterCustomAnimation("", "GivesTelescope");
        InventoryRemoveItem("INV_TELESCOPE");
        await Delay(.5f);
        await SetAnimatorState("GFX_FISHERMAN", "fisherman-taking-telescope");
        await SetState("GFX_FISHERMAN", "fisherman-telescope");
        await Delay(1.5f);
        FlagBoolSet("TELESCOPE_GIVEN", true);
        await PlayDialog("ep6_fisherman");
        CutsceneEnd();
    }
}
