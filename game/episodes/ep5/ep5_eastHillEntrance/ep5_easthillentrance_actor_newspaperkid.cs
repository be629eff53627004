namespace Lantern.Graphs;

public sealed class ep5_easthillentrance_actor_newspaperkid : Graph
{
    public SceneObject? NewspaperKid_Look_At;

    public ep5_easthillentrance_actor_newspaperkid() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        SendCustomEvent("STOP_FLOATING_TEXT_NEWSPAPER_KID", toAll: true);
        LookAtObject(NewspaperKid_Look_At);
        await SetState(Self, "Talk");
        var isCustomer = InventoryHasObject("INV_CLEANCOIN") || InventoryHasObject("INV_NEWSPAPER") || FlagBoolCheck("NEWSP_BOUGHT");
        await PlayDialog(isCustomer ? "ep5_newspaperKid_talk_with_coin" : "ep5_NewspaperKid1");
        _ = SetState(Self, "Extra");
        CutsceneEnd();
        SendCustomEvent("NEWSPAPERKID_FLOATING_TEXT_EVENT", toAll: true);
        DialogActorDone();
    }
}
