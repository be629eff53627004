namespace Lantern.Graphs;

/// <summary>The bell push beside the face. It brings that close, and from there it only rings.</summary>
public sealed class ep7_secret_switch : FaceGraph
{
    protected override async Chain Open()
    {
        if (FindObject("INT_FACE")?.Get<ObjectDeactivable>() is not { ObjectEnabled: false })
        {
            await base.Open();
            return;
        }
        await ThinkInCutscene("BELL_DESC");
        InspectDone();
    }
}
