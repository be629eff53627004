namespace Lantern.Graphs;

public sealed class ep6_hall_portrait2_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string FIRST_SENTENCE = "";

    [Names(Named.Thought, Needed = true)]
    public string NEXT_SENTENCE = "";

    public ep6_hall_portrait2_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        if (Once(Self.Name + "_ONCE_INSPECT"))
            await Think(FIRST_SENTENCE);
        else
        {
            await Think(NEXT_SENTENCE);
            ConfigInteractiveObject(Self, state: Act_ConfigInteractiveObject.ConfigureState.React);
        }
        CutsceneEnd();
        GoOnByHand();
    }
}
