namespace Lantern.Graphs;

/// <summary>He looks at the ticket from close by, and turns it over.</summary>
public sealed class ep3_tickettheatre_inspect : Graph
{
    public ep3_tickettheatre_inspect() => OnInvInspect(Look);

    async Chain Look()
    {
        HoldUp("TicketTheatre");
        CutsceneStart();
        await Think("INV_TICKET_DESC_1");
        HoldUp("TicketTheatreBack");
        await Think("INV_TICKET_DESC_2");
        _ = SetAnimatorState("TicketTheatre", "IsPutAway");
        await SetAnimatorState("TicketTheatreBack", "IsPutAway");
        CutsceneEnd();
        DisableObjects("TicketTheatre", "TicketTheatreBack");
        InvInspectDone();
    }
}
