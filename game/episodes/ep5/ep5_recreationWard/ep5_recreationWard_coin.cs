namespace Lantern.Graphs;

public sealed class ep5_recreationWard_coin : UpsetsVezir
{
    public ep5_recreationWard_coin() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Delay(0.3f);
        DisableObjects("INT_COIN", "SCN_COIN", "CMB_COIN");
        InventoryAddItem("INV_CLEANCOIN");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        if (!FlagBoolCheck("CTS_STARINGPATIENT_BEING_CALM"))
            await Upset();
        CutsceneEnd();
        ReactDone();
    }

    async Chain Upset()
    {
        await SetState("SCN_STARINGPATIENT", "Upset");
        await Delay(1.5f);
        await CalmHim();
        DisableObject("ACT_STARINGPATIENT");
        EnableObject("INT_PATIENT_BEINGCALM");
    }
}
