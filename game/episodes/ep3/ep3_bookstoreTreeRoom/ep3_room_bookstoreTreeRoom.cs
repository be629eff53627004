/*
 * Chooses the entry, the look and the music of the room by the flag TREE_GROWTH. Awake places him
 * with or without the lamp, Start either runs the scene of the living tree or reports the room
 * started, and Exit stops the song if the tree is still bare. SeeLivingTree swaps in the objects
 * that the room scene left hidden.
 */
namespace Lantern.Graphs;

/// <summary>The back room of the bookstore: dark round a bare tree, and light once the tree has grown.</summary>
public sealed class ep3_room_bookstoreTreeRoom : Ep3DarkRoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_tree_1;
    public required SceneObject wp_tree_2;
    public string PREVIOUS_ROOM = "";

    public ep3_room_bookstoreTreeRoom() => OnRoom(Awake, Start, Exit, Debug);

    static bool HasGrown => FlagBoolCheck("TREE_GROWTH");

    Chain Awake() => HasGrown ? AwakeWith(Spawpoints, "varaza", "varaza") : AwakeWithLamp(Spawpoints);

    async Chain Start()
    {
        // SeeLivingTree is not awaited, so the lullaby and the music start beside it. It calls
        // RoomStartDone itself at its end, so each branch reports once.
        if (FlagFirstTime("TREE_GROWTH", true, ""))
            _ = SeeLivingTree();
        else
            RoomStartDone();
        _ = NoticeLullaby();
        if (HasGrown)
            PlaySong("MUSIC_VIOLINIST_V9_SECOND_PART", loop: false);
        else
            PlaySong("MUSIC_NANA_2", loop: true);
    }

    async Chain SeeLivingTree()
    {
        EnableObjects("background-liveTree", "foreground-liveTree", "INT_WINDOW_AFTER", "INT_TREE_AFTER", "foreground-chair-liveTree");
        DisableObjects("background", "INT_SOUNDMAP_PAGE", "INT_WINDOW", "INT_TREE", "foreground-chair");
        CutsceneStart();
        await Delay(0.5f);
        await MoveCharacter("Varaza", wp_tree_1);
        await Think("CTS_TREE_1");
        await MoveCharacter("Varaza", wp_tree_2);
        CharacterLookAtDirection("Varaza", UpLeft);
        await Think("CTS_TREE_2");
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain Exit()
    {
        if (!HasGrown)
            StopSong(1);
        await LeaveTheDark();
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        SetPreviousRoom(PREVIOUS_ROOM);
    }
}
