namespace Lantern.Graphs;

/// <summary>He takes the map of sounds and reads it; the man in black has waited for that.</summary>
public sealed class ep3_startingStreet_sound_map_react : SoundMapGraph
{
    public required SceneObject wp_mysteriousManPosition;
    public required SceneObject wp_mysteriousMan;

    public ep3_startingStreet_sound_map_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        InventoryAddItem("INV_SOUNDMAP");
        DisableObject("gfx_sound-map");
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        await ReadTheMap();
        await WatchTheMan();
        FlagBoolSet("MYSTERIOUS_MAN_SOUNDMAP", true);
        StatBoolSet("NOTE_3_5", true);
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }

    async Chain WatchTheMan()
    {
        PlaySound("FX_MYSTERY_SOUND");
        EnableObjects("gfx_MysteriousMan", "fg_right-tree");
        FindObject("gfx_MysteriousMan")?.Position = wp_mysteriousManPosition.Position;
        await Delay(2);
        DisableObject("NavObstacle_2");
        await MoveCharacter("misteriousMan", wp_mysteriousMan);
        EnableObject("NavObstacle_2");
        DisableObjects("fg_right-tree", "gfx_MysteriousMan");
    }
}
