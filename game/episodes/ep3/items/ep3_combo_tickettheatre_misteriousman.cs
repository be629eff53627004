namespace Lantern.Graphs;

/// <summary>The usher takes the ticket, steps aside, and is not needed any more.</summary>
public sealed class ep3_combo_tickettheatre_misteriousman : Graph
{
    public ep3_combo_tickettheatre_misteriousman() => OnCombine("CMB_MISTERIOUS_MAN", HandOver);

    async Chain HandOver()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        InventoryRemoveItem("INV_TICKETTHEATRE");
        _ = PlayCharacterCustomAnimation("misteriousMan", "TakesTicket");
        await PlayCharacterCustomAnimation("Varaza", "HandsOverTicket");
        DisableObjects("NavObstacle_theatreEntrance", "gfx_cordon");
        EnableObject("gfx_cordon_open");
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        await MoveCharacter("misteriousMan", FindObject("wp_mysteriousMan"));
        CharacterLookAtDirection("misteriousMan", Right);
        FlagBoolSet("TICKET_GIVEN", true);
        await PlayDialog("ep3_mysteriousMan");
        EnableObject("DOOR_THEATREENTRANCE_THEATRECORRIDOR");
        await GoOffDuty();
        DisableObjects("ACT_MISTERIOUS_MAN", "CMB_MISTERIOUS_MAN");
        CutsceneEnd();
    }

    async Chain GoOffDuty()
    {
        await PlayCharacterCustomAnimation("misteriousMan", "Bows");
        DisableObject("NavObstacle_corner");
        await MoveCharacter("misteriousMan", FindObject("wp_corner"));
        EnableObject("NavObstacle_corner");
    }
}
