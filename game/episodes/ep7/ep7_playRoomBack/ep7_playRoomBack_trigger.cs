/*
 * Stops the player on first entry, plays the dialogue, then hands over the clapboard and sets the
 * flags.
 */
namespace Lantern.Graphs;

public sealed class ep7_playRoomBack_trigger : Graph
{
    public ep7_playRoomBack_trigger() => OnTriggerOnce(Meet);

    async Chain Meet()
    {
        AbortMovement();
        CutsceneStart();
        FlagBoolSet("BACKSTAGE_ENTERED", true);
        await PlayDialog("ep7_lord_playroom");
        await TakeBoard();
        InventoryAddItem("INV_CLAPBOARD4");
        FlagBoolSet("DRAGON_DISCOVERED", true);
        CutsceneEnd();
    }

    async Chain TakeBoard()
    {
        // Awaited, so he is beside the lord before the board is held out.
        await MoveCharacter("", FindObject("BESIDE_LORD")!);
        await SetAnimatorState("GFX_LORD_BACKSTAGE", "GivesBoard");
    }
}
