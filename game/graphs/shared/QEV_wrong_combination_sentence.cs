namespace Lantern.Graphs;

/// <summary>What the player thinks of one combination that does not work.</summary>
public sealed class QEV_wrong_combination_sentence : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(string Object_Combined, [Names(Named.Thought)] string Sentence, string CombinableObject)
    {
        if (Object_Combined != CombinableObject)
            await Chain.Never;
        CutsceneStart();
        await Think(Sentence);
        CutsceneEnd();
        Raise(Out);
    }
}
