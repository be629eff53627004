namespace Lantern.Graphs;

public sealed class ep5_floating_text_patient_dragged : Graph
{
    public ep5_floating_text_patient_dragged() => OnCustomEvent("FLOATING_TEXT_PATIENT_DRAGGED", Call);

    async Chain Call()
    {
        await ShowFloatingText(Self, "PATIENT_DRAGGED_TEXT", 2.5f);
        _ = ShowFloatingText(FindObject("FloatingTextPatient"), "PATIENT_DRAGGED_TEXT2", 2.5f);
    }
}
