namespace Lantern.Graphs;

/// <summary>A touch of one of Varaza's shadows leads straight into its memory.</summary>
public abstract class VarazaShadeGraph : Graph
{
    protected VarazaShadeGraph([Names(Named.Flag)] string met, [Names(Named.Room)] string memory) => OnReact(() => Touch(met, memory));

    async Chain Touch(string met, string memory)
    {
        FadeColor(Color.White);
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        DisableObject(Self);
        FlagBoolSet(met, true);
        LoadRoom(memory, fadeOut: true);
    }
}
