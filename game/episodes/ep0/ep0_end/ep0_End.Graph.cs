/*
 * Starts four captions side by side as the room wakes, using the same key for the object and its
 * text. None is awaited, so Awake reports itself done at once.
 */
namespace Lantern.Graphs;

/// <summary>Writes the four lines of the bill.</summary>
public sealed class ep0_End : Graph
{
    public ep0_End() => OnRoom(Awake, Start, ExitAtOnce, onOwnObject: true);

    async Chain Awake()
    {
        _ = ShowFloatingText(FindObject("FT_SEASON_TWO"), "FT_SEASON_TWO");
        _ = ShowFloatingText(FindObject("FT_TITLE"), "FT_TITLE");
        _ = ShowFloatingText(FindObject("FT_DATE"), "FT_DATE");
        _ = ShowFloatingText(FindObject("INT_CONTINUE"), "INT_CONTINUE");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
    }
}
