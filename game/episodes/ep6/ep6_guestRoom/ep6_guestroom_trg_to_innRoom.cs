namespace Lantern.Graphs;

/// <summary>At the door he looks back, and thinks of the other patient.</summary>
public sealed class ep6_guestroom_trg_to_innRoom : Graph
{
    public ep6_guestroom_trg_to_innRoom() => OnTrigger(_ => Leave());

    async Chain Leave()
    {
        CutsceneStart();
        AbortMovement();
        LogicClearPendants();
        await Delay(1.5f);
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        await Delay(1);
        await Think("TRG_TO_INNROOM");
        await FadeOut(5);
        FlagBoolSet("MENTOR_DEAD", true);
        CutsceneEnd();
        LoadRoom("ep6_innRoom", false);
    }
}
