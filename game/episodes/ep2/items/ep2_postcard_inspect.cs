namespace Lantern.Graphs;

/// <summary>He reads the postcard again.</summary>
public sealed class ep2_postcard_inspect : Graph
{
    public ep2_postcard_inspect() => OnInvInspect(Read);

    async Chain Read()
    {
        HoldUp("PostalCard");
        await ThinkInCutscene("MAILBOX_POSTCARD_1", "MAILBOX_POSTCARD_2", "MAILBOX_POSTCARD_3", "MAILBOX_POSTCARD_4", "MAILBOX_POSTCARD_6");
        await PutAway("PostalCard");
        InvInspectDone();
    }
}
