namespace Lantern.Graphs;

/// <summary>Varaza keeps his promise, if Ziridur is still there to be kept it to.</summary>
public sealed class ep2_combo_morphine_ziridur : Graph
{
    public ep2_combo_morphine_ziridur() =>
        OnCombine("CMB_ZIRIDUR", () => FlagBoolCheck("THE_GOOD_DOCTOR") ? Relieve() : ThinkInCutscene("MORPHINE_ON_DEAD_ZIRIDUR"));

    async Chain Relieve()
    {
        CutsceneStart();
        await MoveCharacter("Varaza", FindObject("RP_ZIRIDUR"));
        await PlayCharacterAnimation("Varaza", Crouch, Orientation.UpLeft);
        _ = PlayCharacterCustomAnimation("Varaza", "GivesMorphine");
        await Delay(1);
        InventoryRemoveItem("INV_MORPHINE");
        _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurLastBreath");
        await PlaySoundToEnd("FX_ROOM_BASEMENT_LAST_BREATH");
        _ = SetAnimatorState("ACT_ZIRIDUR", "ZiridurCollierDeath");
        await Delay(2);
        await PlayCharacterAnimation("Varaza", RiseUp, Orientation.UpLeft);
        await Delay(1);
        await Think("FAKE_ZIRIDUR_DEAD_HELPED_DESC");
        FlagBoolSet("ZIRIDUR_EUTHANIZED", true);
        CutsceneEnd();
        AchGrant(AchievementIds.ACHIEVEMENT_24);
    }
}
