namespace Lantern.Graphs;

/// <summary>The doorkeeper's turn with the slate.</summary>
public sealed class ep5_opiumDen_deafmute_board_speak : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In([Names(Named.Thought)] string Phrase)
    {
        PlaySound("SFX_BOARD");
        await PlayCharacterCustomAnimation("DeafMute", "Talk");
        await Delay(1.5f);
        StopSound("SFX_BOARD", .2f);
        await PlayCharacterCustomAnimation("DeafMute", "Board");
        await Think(Phrase);
        _ = PlayCharacterCustomAnimation("DeafMute", "NoBoard");
        Raise(Out);
    }
}
