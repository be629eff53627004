/*
 * Plays the dig at the marked root as one cutscene, from crouching down to the key and the written
 * clue. The root's own states change its picture on the way, and INT_ROOT3 takes its place at the
 * end.
 */
namespace Lantern.Graphs;

/// <summary>Under the root at which the oak points lies the key to the birds.</summary>
public sealed class ep6_garden_root2_react : LetterClueGraph
{
    public SceneObject? LookAt;

    public ep6_garden_root2_react() => OnReact(Dig);

    async Chain Dig()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await PlayCharacterAnimation("", Crouch);
        await Delay(.25f);
        // Digs is played on the lent figure, so the change must come first.
        ChangeAnimatorController("", "DIGGING");
        await PlayCharacterCustomAnimation("", "Digs");
        _ = SetAnimatorState(Self, "Dug");
        await Think("ROOT2_REACT");
        InventoryAddItem("INV_BIRDSKEY");
        _ = SetAnimatorState(Self, "Emptied");
        await Think("CLUE_ADDED_ROOT");
        await WriteClue(4);
        _ = PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Delay(.2f);
        DisableObject("INT_ROOT2");
        EnableObject("INT_ROOT3");
        await Think("ROOTS_CLUE");
        CutsceneEnd();
        ReactDone();
    }
}
