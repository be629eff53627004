/*
 * Handles conversation with the housekeeper in the yard. Talk stops her digging, plays the
 * dialogue and sets her to work again, while WalkUp answers an event by bringing both men to her
 * and then resuming the dialogue.
 */
namespace Lantern.Graphs;

/// <summary>She stops digging for as long as she is spoken to.</summary>
public sealed class ep6_backyard_actor_housekeeper : Graph
{
    public required SceneObject RP_Oakwood;
    public required SceneObject Zizuvuraz_CTS_RP_oakwood;

    public ep6_backyard_actor_housekeeper()
    {
        OnActor(Talk);
        OnCustomEvent("W_K_WALK_TO_HOUSEKEEPER", WalkUp);
    }

    async Chain Talk()
    {
        CutsceneStart();
        await SetAnimatorState("GFX_HOUSEKEEPER_BACKYARD", "HousekeeperStopsDigging");
        await PlayDialog("ep6_housekeeper_backyard");
        // Not awaited, because this move loops and control should return at once.
        _ = SetAnimatorState("GFX_HOUSEKEEPER_BACKYARD", "Housekeeper-digging");
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain WalkUp()
    {
        ShowInventory(false);
        ShowDialogueFrame(false);
        CutsceneStart();
        await Delay(.5f);
        // Not awaited, so that both men walk together, this one half a second ahead.
        _ = MoveCharacter("Rizadavu", RP_Oakwood);
        await Delay(.5f);
        await MoveCharacter("Zizuvuraz", Zizuvuraz_CTS_RP_oakwood);
        await SetAnimatorState("GFX_HOUSEKEEPER_BACKYARD", "HousekeeperStopsDigging");
        CutsceneEnd();
        ShowDialogueFrame(true);
        DialogResume();
    }
}
