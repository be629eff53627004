namespace Lantern.Graphs;

/// <summary>The first try finds a note that sticks, the second the key under it; after that the piano plays.</summary>
public sealed class ep3_attic_piano_react : Graph
{
    public ep3_attic_piano_react() => OnReact(Try);

    async Chain Try()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        if (!FlagBoolCheck("PIANO_FIRST_TIME"))
        {
            await Play("FX_PIANO_BEF");
            await Think("PIANO_FAULTY_KEY");
            FlagBoolSet("PIANO_FIRST_TIME", true);
        }
        else if (!FlagBoolCheck("WARDROBEKEY_TAKEN"))
        {
            await FindKey();
        }
        else
        {
            await Play("FX_PIANO_AFT");
        }
        CutsceneEnd();
        ReactDone();
    }

    async Chain Play([Names(Named.Sound)] string notes)
    {
        await PlaySoundToEnd(notes);
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
    }

    async Chain FindKey()
    {
        InventoryAddItem("INV_WARDROBEKEY");
        await Think("PIANO_KEY_FOUND");
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        FlagBoolSet("WARDROBEKEY_TAKEN", true);
    }
}
