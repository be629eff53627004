namespace Lantern.Graphs;

/// <summary>He reads the postcard again.</summary>
public sealed class ep2_postcard_inspect : Graph
{
    public ep2_postcard_inspect() => OnInvInspect(Read);

    async Chain Read()
    {
        LetMutteringBeSeen(false);
        HoldUp("PostalCard");
        await ThinkInCutscene("MAILBOX_POSTCARD_1");
        TurnOver("PostalCard", "PostalCardBack");
        await ThinkInCutscene("MAILBOX_POSTCARD_2", "MAILBOX_POSTCARD_3", "MAILBOX_POSTCARD_4", "MAILBOX_POSTCARD_6");
        await PutAway("PostalCardBack");
        LetMutteringBeSeen(true);
        InvInspectDone();
    }

    /// <summary>What people say to themselves would be written across the card. They go on all the same.</summary>
    static void LetMutteringBeSeen(bool seen)
    {
        foreach (var text in World.Current.FindAll<FloatingText>().Where(text => text.Autohide))
            Rooms.Animation.SetAlpha(text.Object, seen ? 1 : 0);
    }
}
