namespace Lantern.Graphs;

/// <summary>The monsignor's rule for himself, on the floor of his cell.</summary>
public sealed class ep2_monsignor_react_note : Graph
{
    public ep2_monsignor_react_note() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        await LeafThrough("DECO_PRAYER_01", "DECO_PRAYER_02");
        await PlayCharacterAnimation("Varaza", RiseUp);
        StatBoolSet("NOTE_2_5", true);
        Savegame();
        CutsceneEnd();
        ReactDone();
    }
}
