namespace Lantern.Graphs;

public sealed class ep5_archive_locker : Graph
{
    public ep5_archive_locker()
    {
        OnInspect(Look);
        OnReact(Rattle);
    }

    async Chain Look()
    {
        await Think("LOCKER_INSPECT");
        InspectDone();
    }

    async Chain Rattle()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing, Orientation.UpLeft);
        await PlaySoundToEnd("FX_LOCKER_CLOSED");
        await Delay(0.4f);
        await PlayCharacterAnimation("", PickPong, Orientation.UpLeft, backToIdle: true);
        await Think("LOCKER_REACT_CLOSED");
        CutsceneEnd();
        ReactDone();
    }
}
