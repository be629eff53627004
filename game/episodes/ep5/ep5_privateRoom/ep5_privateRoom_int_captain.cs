namespace Lantern.Graphs;

public sealed class ep5_privateRoom_int_captain : Graph
{
    public ep5_privateRoom_int_captain() => OnInspect(Examine);

    async Chain Examine()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch, Orientation.UpRight);
        await Think("INT_CAPTAIN_DESC");
        await PlayCharacterAnimation("", RiseUp, Orientation.UpRight, backToIdle: true);
        CutsceneEnd();
        InspectDone();
    }
}
