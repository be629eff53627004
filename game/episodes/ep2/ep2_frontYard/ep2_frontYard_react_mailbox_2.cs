/*
 * Plays the find as one cutscene, from the reach into the box to the exchange of the mailboxes.
 * The card is shown front first, then turned over for the rest of his thoughts.
 */
namespace Lantern.Graphs;

/// <summary>He takes a postcard out of the mailbox, and reads it, of course.</summary>
public sealed class ep2_frontYard_react_mailbox_2 : Graph
{
    public ep2_frontYard_react_mailbox_2() => OnReact(TakeCard);

    async Chain TakeCard()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        HoldUp("PostalCard");
        await Think("MAILBOX_POSTCARD_1");
        TurnOver("PostalCard", "PostalCardBack");
        await Think("MAILBOX_POSTCARD_2");
        await Think("MAILBOX_POSTCARD_3");
        await Think("MAILBOX_POSTCARD_4");
        // Started without waiting, so the card enters the inventory while the line is still up;
        // the line is then awaited before the card is put away.
        var lastLine = Think("MAILBOX_POSTCARD_6");
        InventoryAddItem("INV_POSTCARD");
        await lastLine;
        await PutAway("PostalCardBack");
        await PlayCharacterAnimation("", PickPong);
        EnableObject("INT_MAILBOX_3");
        DisableObject("INT_MAILBOX_2");
        CutsceneEnd();
        ReactDone();
    }
}
