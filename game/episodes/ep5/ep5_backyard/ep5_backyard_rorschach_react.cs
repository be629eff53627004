namespace Lantern.Graphs;

/// <summary>The painter guards his blots until he has his drawings back.</summary>
public sealed class ep5_backyard_rorschach_react : Graph
{
    public required SceneObject FLOATING_TEXT;

    [Names(Named.Floating)]
    public string NEVER_TALKED_FLOATING_TEXT = "REACT_WITHOUT_TALK";

    [Names(Named.Floating)]
    public string TALKED_BUT_NO_DRAWING_FLOATING_TEXT = "REACT_WITHOUT_DRAWING";

    public ep5_backyard_rorschach_react() => OnReact(Reach);

    async Chain Reach()
    {
        CutsceneStart();
        await (
            FlagStringGet("DRAWING_PATIENT_PICTURES") switch
            {
                "DRAWING_GIVEN" => Take(),
                "" => CallOut(NEVER_TALKED_FLOATING_TEXT),
                _ => CallOut(TALKED_BUT_NO_DRAWING_FLOATING_TEXT),
            }
        );
        CutsceneEnd();
        ReactDone();
    }

    async Chain CallOut([Names(Named.Floating)] string words)
    {
        _ = SetState("SCN_DRAWINGPATIENT", "patient_talking");
        await ShowFloatingText(FLOATING_TEXT, words, 2);
        _ = SetState("SCN_DRAWINGPATIENT", "patient_drawing");
    }

    async Chain Take()
    {
        await PlayCharacterCustomAnimation("", "TakesBlotsDown");
        await PlayCharacterAnimation("", PickPing);
        FlagBoolSet(GetIndexableName(Self) + "_TAKEN", true);
        DisableObject(Self);
        await Delay(0.5f);
        DisableObject("SCN_RORSCHACHPAPERS");
        InventoryAddItem("INV_RORSCHACH");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
    }
}
