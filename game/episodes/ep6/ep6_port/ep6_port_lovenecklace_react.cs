/*
 * Picks up the necklace in a short cutscene and turns its picture off without the slow fade.
 */
namespace Lantern.Graphs;

public sealed class ep6_port_lovenecklace_react : Graph
{
    public required SceneObject LookAt;

    public ep6_port_lovenecklace_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        // Comes before the first wait: the room's countdown asks for the same flag and must not
        // hide a necklace already in hand.
        FlagBoolSet("LOVERNECKLACE_DONE", true);
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", Crouch);
        await Delay(.25f);
        InventoryAddItem("INV_LOVERNECKLACE");
        _ = SetAnimatorState("LOVERNECKLACE", "Off");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
