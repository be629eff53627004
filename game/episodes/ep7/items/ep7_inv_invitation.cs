namespace Lantern.Graphs;

[Unplaced("The invitation is read at the quay and not carried: it would lead into the parlour from anywhere.", Room = typeof(Rooms.ep7_quay))]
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
        CutsceneEnd();
        done();
    }
}
