namespace Lantern.Graphs;

/// <summary>The line over the beam, without a word.</summary>
[Unplaced("The beam has the graph with words.", Room = typeof(Rooms.ep1_atticIntro), Lacks = ["GFX_ROPE2"])]
public sealed class ep1_atticIntro_react_beam : Graph
{
    public ep1_atticIntro_react_beam() => OnReact(ThrowLine);

    async Chain ThrowLine()
    {
        DisableObject(Self);
        CharacterLookAtDirection("Zavavir", UpRight);
        await Delay(1);
        EnableObjects("INT_ROPE2", "GFX_ROPE2");
        PlaySound("FX_KNOT");
        ReactDone();
    }
}
