namespace Lantern.Graphs;

public sealed class ep5_archive_documents1_react : Graph
{
    public ep5_archive_documents1_react() => OnReact(MoveAside);

    async Chain MoveAside()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Think("DOCUMENTS1_REACT");
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Delay(0.15f);
        DisableObject(Self);
        EnableObject("INT_DOCUMENTS2");
        CutsceneEnd();
        ReactDone();
    }
}
