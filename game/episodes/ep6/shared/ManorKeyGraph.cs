/*
 * Opens a door halfway through the hand's gesture and uses up the item named like this graph's own
 * object.
 */
namespace Lantern.Graphs;

/// <summary>A key that opens one door and stays in its lock.</summary>
public abstract class ManorKeyGraph : Graph
{
    protected async Chain Unlock([Names(Named.Object)] string door, [Names(Named.Sound)] string sound, bool isStiff = false)
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", PickPing);
        await Delay(.3f);
        InventoryRemoveItem(Self.Name);
        DoorOpen(door);
        PlaySound(sound);
        // Started without waiting, so a normal lock ends the cutscene after .3 seconds; a stiff
        // one waits for the hand first.
        var handIsBack = PlayCharacterAnimation("", PickPong);
        if (isStiff)
            await handIsBack;
        await Delay(.3f);
        CutsceneEnd();
    }
}
