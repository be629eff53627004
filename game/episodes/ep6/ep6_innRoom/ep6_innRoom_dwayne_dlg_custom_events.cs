/*
 * Walks the character to the bedside when the dialogue asks for it, with the dialogue frame hidden
 * until a second after he arrives.
 */
namespace Lantern.Graphs;

public sealed class ep6_innRoom_dwayne_dlg_custom_events : Graph
{
    public required SceneObject rp_dwayne;

    public ep6_innRoom_dwayne_dlg_custom_events() => OnCustomEvent("DLG_DWAYNE_ZIZUVURAZ_APPROACH", Approach);

    async Chain Approach()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        await MoveCharacter("", rp_dwayne);
        await Delay(1);
        ShowDialogueFrame(true);
        CutsceneEnd();
        DialogResume();
    }
}
