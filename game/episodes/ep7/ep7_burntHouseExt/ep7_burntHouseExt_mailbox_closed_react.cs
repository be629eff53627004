namespace Lantern.Graphs;

/// <summary>He opens it, and reaches for the letter.</summary>
public sealed class ep7_burntHouseExt_mailbox_closed_react : Graph
{
    public ep7_burntHouseExt_mailbox_closed_react() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        DisableObject(Self);
        var crouched = PlayCharacterAnimation("", Crouch);
        await Delay(.5f);
        PlaySound("SFX_MAILBOX");
        await crouched;
        await Delay(.25f);
        EnableObject("INT_MAILBOX_OPEN");
        await SetState("GFX_MAILBOX", "Open-with-letter");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
        if (FindObject("INT_MAILBOX_OPEN")?.Get<InteractiveObject>() is { } letter)
            GoOnTo(new(letter));
    }
}
