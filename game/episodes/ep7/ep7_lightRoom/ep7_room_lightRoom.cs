/*
 * Arranges the lamp room from flags, plays its sounds and, when he comes from ep7_lightHouseInt,
 * shows him climbing in. Arrange acts on SPOTLIGHT_ON, which the switch graph sets just before it
 * loads this room. Start holds back RoomStartDone until the climb is over. Exit stops both loops
 * by the names that Start gave them.
 */
namespace Lantern.Graphs;

/// <summary>He climbs up into the lamp room; the first visit after the switch was thrown lights the lamp.</summary>
public sealed class ep7_room_lightRoom : Season2RoomGraph
{
    protected override void Arrange()
    {
        if (!FlagFirstTime("SPOTLIGHT_ON", true, "_LIGHTROOM"))
            return;
        SendCustomEvent("ACTIVATE_LIGHTHOUSE", toAll: true);
        _ = SetAnimatorState("GFX_LIGHT", FlagBoolCheck("MACHINERY_FIXED") ? "KindlesTurning" : "Kindles");
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_LIGHTROOM", loop: true);
        if (FlagBoolCheck("MACHINERY_FIXED"))
            PlaySound("SFX_MACHINERY", loop: true);
        if (PreviousRoomIs("ep7_lightHouseInt"))
            await ClimbUp();
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(0.5f, "AMB_LIGHTROOM", "SFX_MACHINERY");

    protected override async Chain Debug()
    {
        foreach (var item in new[] { "INV_GEAR", "INV_LINK", "INV_OIL", "INV_BATTERYCHARGED", "INV_RIBBON" })
            InventoryAddItem(item);
    }

    async Chain ClimbUp()
    {
        CutsceneStart();
        DisableObject(Player);
        // The climb is started first and awaited after the sound call, so that the sound runs with
        // it and not after it.
        var climbed = StartFakeAnimation("GFX_CLIMBING_FAKE", "climbing_up");
        PlaySound("SFX_ENTER_LIGHTHOUSE");
        await climbed;
        FinishFakeAnimation("anchor");
        DisableObject("GFX_CLIMBING_FAKE");
        CutsceneEnd();
    }
}
