/*
 * Opens the scene in the dark: Awake brings in Rururi as the wright, and Start gives music, a
 * title, then light and control.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_coldOpen : Graph
{
    public required List<SceneObject> SpawnPoint;

    public ep6_room_coldOpen() => OnRoom(Awake, Start, ExitAtOnce);

    Chain Awake()
    {
        // So long a fade keeps the room dark until Start calls FadeIn(1).
        SetFadeDuration(9999);
        return AwakeWith(SpawnPoint, "Rururi", "wright");
    }

    async Chain Start()
    {
        CutsceneStart();
        PlaySong("COLD_OPEN", loop: true);
        ShowInventory(false);
        // Lets the lantern flame, which lasts 4 s, burn out before the title.
        await Delay(4);
        await ShowTitleUI("INITIAL_TEXT");
        await FadeIn(1);
        CutsceneEnd();
        RoomStartDone();
    }
}
