namespace Lantern.Graphs;

/// <summary>Whoever has not read it on the quay is taken to the parlour by it.</summary>
public sealed class ep7_inv_invitation : Graph
{
    [Names(Named.Paper)]
    public string INVITATION = "";

    public ep7_inv_invitation()
    {
        OnInvClick(() => Read(InvClickDone));
        OnInvInspect(() => Read(InvInspectDone));
    }

    async Chain Read(Action done)
    {
        CutsceneStart();
        await ShowPaperUI(INVITATION);
        if (Once("INVITATION_READ"))
        {
            LoadRoom("ep7_parlour", fadeOut: true);
            return;
        }
        // the tap that puts it away must not take it up again
        await Delay(.2f);
        CutsceneEnd();
        done();
    }
}
