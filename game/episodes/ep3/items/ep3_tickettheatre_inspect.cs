namespace Lantern.Graphs;

/// <summary>He looks at the ticket from close by.</summary>
public sealed class ep3_tickettheatre_inspect : Graph
{
    public ep3_tickettheatre_inspect() => OnInvInspect(Look);

    async Chain Look()
    {
        EnableObject("TicketTheatre");
        await ThinkInCutscene("INV_TICKET_DESC_1", "INV_TICKET_DESC_2");
        DisableObject("TicketTheatre");
        InvInspectDone();
    }
}
