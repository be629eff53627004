/*
 * Sets the hall to the state of the story before it is seen, and runs its sound and music.
 */
namespace Lantern.Graphs;

public sealed class ep5_room_hall : Ep5RoomGraph
{
    public required SceneObject Trigger_hallGuard;

    protected override async Chain Arrange()
    {
        if (FlagBoolCheck("FLAG_STARING_PATIENT_JAILED"))
        {
            _ = SetState("ACT_HALLGUARD", "Standing");
            // Each guard goes with his own item target, so both pairs must be switched together,
            // or items would be offered to a guard who is not there.
            DisableObjects("ACT_HALLGUARD", "CMB_HALLGUARD");
            EnableObjects("ACT_HALLGUARD2", "CMB_HALLGUARD2");
        }
        if (FlagBoolCheck("NEWSPAPER_GIVEN"))
            DisableObject(Trigger_hallGuard);
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_ASYLUM", loop: true);
        RoomStartDone();
        // The music waits for an earlier talk with the guard, and comes in after the room has
        // reported its start.
        if (FlagBoolCheck("HALLGUARD_DIALOG"))
            Nested<ep5_music_asylum_part_1>().In();
    }

    protected override Chain Exit() => ExitStopping(0.5f, "AMB_ASYLUM");

    protected override async Chain Debug()
    {
        FlagBoolSet("FLAG_STARING_PATIENT_JAILED", true);
        InventoryAddItem("INV_NEWSPAPER");
    }
}
