namespace Lantern.Graphs;

/// <summary>The one-eyed man holds a thing to the empty side of his face, and gives it back.</summary>
public sealed class TriesForAnEye : Graph
{
    /// <param name="tries">Both have a part in it.</param>
    public async Chain In(string tries, [Names(Named.Thought)] string thought)
    {
        CutsceneStart();
        _ = PlayCharacterCustomAnimation("", tries);
        await PlayCharacterCustomAnimation("SinisterMan", tries);
        await Think(thought);
        CutsceneEnd();
    }
}
