namespace Lantern.Graphs;

/// <summary>Moves a dial on by one mark. When that solves the puzzle, the cutscene is the room's to end.</summary>
public sealed class ep6_radio_button : Graph
{
    public required SceneObject ButtonToAdvance;

    public ep6_radio_button() => OnReact(Turn);

    async Chain Turn()
    {
        if (!FlagBoolCheck("RADIO_PUZZLE_SOLVED"))
        {
            CutsceneStart();
            DialAdvance(ButtonToAdvance);
            PlaySound("SFX_RADIO_KNOB");
            UpdateRadio();
        }
        if (!FlagBoolCheck("RADIO_PUZZLE_SOLVED"))
            CutsceneEnd();
        ReactDone();
    }
}
