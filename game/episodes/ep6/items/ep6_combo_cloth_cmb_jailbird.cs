namespace Lantern.Graphs;

/// <summary>One cloth silences all the birds at once.</summary>
[Unplaced("It would pass over the puzzle of the two cages.", Room = typeof(Rooms.ep6_birdsRoom))]
public sealed class ep6_combo_cloth_cmb_jailbird : Graph
{
    public ep6_combo_cloth_cmb_jailbird() => OnCombine(other => other == "CMB_JAILBIRD" ? Cover() : Chain.Done);

    async Chain Cover()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", PickPing);
        await Delay(.3f);
        await FadeOut(1);
        PlaySound("SFX_CLOTH");
        DisableObject("GFX_BUST");
        for (var bird = 1; bird <= 9; bird++)
            _ = SetState("birdJail" + bird, "Stop");
        _ = SetState("background_birdsroom", "AfterBirdCTS");
        _ = PlayCharacterAnimation("", Idle);
        await FadeIn(.1f);
        PlaySound("SFX_SCARE");
        DoorOpen("DOOR_UPCORRIDOR_GUESTROOM");
        DoorOpen("DOOR_FRONTYARD_HALL");
        DoorOpen("DOOR_HALL_FRONTYARD");
        DisableObject("INT_JAILBIRD1");
        EnableObject("INT_JAILBIRD2");
        CutsceneEnd();
    }
}
