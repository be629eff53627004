namespace Lantern.Graphs;

/// <summary>He takes one candle from the stand.</summary>
public sealed class ep5_chapel_candle : Graph
{
    [Names(Named.Thought)]
    public string SENTENCE_PRECATCH = "CANDLE_PRECATCH_REACT";

    [Names(Named.Item)]
    public string ItemIDToCatch = "INV_CANDLE";

    [Names(Named.Thought)]
    public string AfterInspectPhrase = "BROKENBOX_AFTERCATCH_INSPECT";

    public ep5_chapel_candle()
    {
        OnReact(Take);
        OnInspect(Inspect);
    }

    async Chain Take()
    {
        CutsceneStart();
        await Think(SENTENCE_PRECATCH);
        await PlayCharacterAnimation("", Crouch);
        DisableObjects("vela4", "SCN_ALTAR");
        InventoryAddItem(ItemIDToCatch);
        PlaySound("FX_CANDLE");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        FlagBoolSet(GetIndexableName(Self) + "_POST_INSPECT", true);
        LeaveOnlyTheLook();
        CutsceneEnd();
        ReactDone();
    }

    async Chain Inspect()
    {
        var taken = FlagBoolGet(GetIndexableName(Self) + "_POST_INSPECT");
        if (taken)
            LeaveOnlyTheLook();
        await ThinkInCutscene(taken ? AfterInspectPhrase : "CHAPEL_CANDLES_DESC");
        InspectDone();
    }

    void LeaveOnlyTheLook() =>
        ConfigInteractiveObject(Self, hasReact: false, hasInspect: true, state: Act_ConfigInteractiveObject.ConfigureState.Inspect, changeToReact: false);
}
