namespace Lantern.Graphs;

/// <summary>The first visit ends with the key; a later one ends by itself.</summary>
public sealed class ep8_room_cat : Graph
{
    public ep8_room_cat() => OnRoom(async () => RoomAwakeDone(), Look, ExitAtOnce);

    async Chain Look()
    {
        var keyIsThere = Once("CAT_FIRST_TIME");
        CutsceneStart();
        ShowInventory(false);
        await Delay(2);
        await Think(keyIsThere ? "CAT_MOUTH_INSPECT" : "CAT_WITHOUT_KEY");
        ShowInventory(false);
        if (keyIsThere)
        {
            CutsceneEnd();
            RoomStartDone();
            return;
        }
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep8_basement", true);
    }
}
