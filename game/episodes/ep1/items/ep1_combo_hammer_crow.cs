namespace Lantern.Graphs;

/// <summary>A kindness.</summary>
public sealed class ep1_combo_hammer_crow : Graph
{
    public ep1_combo_hammer_crow() => OnCombine("INV_CROW", Kill);

    async Chain Kill()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await PlayCharacterCustomAnimation("", "BringsHammerDown");
        await PlaySoundToEnd("FX_CROW_EUTHANIZE");
        StopSound("FX_DEADCROW");
        InventoryRemoveItem("INV_CROW");
        InventoryAddItem("INV_DEAD_CROW");
        FlagBoolSet("CROW_EUTHANIZED", true);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Think("CROW_EUTHANIZED");
        AchGrant(AchievementIds.ACHIEVEMENT_21);
        CutsceneEnd();
    }
}
