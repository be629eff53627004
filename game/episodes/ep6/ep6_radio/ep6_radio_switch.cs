namespace Lantern.Graphs;

/// <summary>On and off. Where the dials are right already, that solves the puzzle, and the cutscene is the room's to end.</summary>
public sealed class ep6_radio_switch : Graph
{
    public required SceneObject LeftDial;
    public required SceneObject RightDial;

    public ep6_radio_switch() => OnReact(Switch);

    async Chain Switch()
    {
        CutsceneStart();
        if (GetState("GFX_RADIO_BG") == "On")
        {
            _ = SetState("GFX_RADIO_BG", "Off");
            Tune();
            PlaySound("SFX_RADIO_LEVER_OFF");
            StopSound("AMB_RADIO_ON");
            return;
        }
        _ = SetState("GFX_RADIO_BG", "On");
        Tune();
        PlaySound("SFX_RADIO_LEVER_ON");
        PlaySound("AMB_RADIO_ON", loop: true);
    }

    void Tune()
    {
        DialUpdate(LeftDial);
        DialUpdate(RightDial);
        UpdateRadio();
        if (!FlagBoolCheck("RADIO_PUZZLE_SOLVED"))
            CutsceneEnd();
        ReactDone();
    }
}
