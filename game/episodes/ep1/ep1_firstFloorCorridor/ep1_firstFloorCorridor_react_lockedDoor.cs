namespace Lantern.Graphs;

/// <summary>He tries the bathroom twice, once before he says so and once after.</summary>
public sealed class ep1_firstFloorCorridor_react_lockedDoor : Graph
{
    public ep1_firstFloorCorridor_react_lockedDoor() => OnReact(Try);

    async Chain Try()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Think("LOCKED_BATHROOM_SAY");
        await PlayCharacterAnimation("", PickPing, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
