namespace Lantern.Graphs;

/// <summary>The old man gets back his fortieth hand; Rizadavu only has an opinion of it.</summary>
public sealed class ep6_combo_mentor_tinsoldier : Graph
{
    public ep6_combo_mentor_tinsoldier()
    {
        OnCombine("CMB_MENTOR", Give);
        OnCombine("CMB_MUSTER", Give);
        OnCombine("CMB_RIZADAVU_BEDROOM", Show);
    }

    async Chain Give()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_TINSOLDIER");
        FlagBoolSet("TIN_SOLDIER_GIVEN", true);
        FlagBoolSet("DLG_HOUSEKEEPER_BY_ACTIVATE_TIN_SOLDIER_OPTION", true);
        await Interrupt("ep6_mentor_tin_soldier");
    }

    async Chain Show()
    {
        CutsceneStart();
        await Interrupt("ep6_rizadavu_tin_soldier");
    }

    async Chain Interrupt([Names(Named.Conversation)] string talk)
    {
        SendCustomEvent("RIZADAVU_MENTOR_STOP_FLOATING_TEXT", toAll: true);
        await PlayDialog(talk);
        SendCustomEvent("RIZADAVU_MENTOR_FLOATING_TEXT_EVENT", toAll: true);
        CutsceneEnd();
    }
}
