/*
 * Puts him in place, starts the flies and reports the room started, and takes the levers out of
 * use once all four are off.
 */
namespace Lantern.Graphs;

/// <summary>The butcher's shop: no music, only flies.</summary>
public sealed class ep3_room_butcherShop : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_butcherShop()
    {
        OnRoom(Awake, Start, () => ExitStopping(1, "FX_FLIES_1"), GiveDebugItems);
        OnCustomEvent("PLATE_IS_UP", LetLeversRest);
    }

    Chain Awake() => AwakeWith(Spawpoints, "varaza", "varaza");

    async Chain Start()
    {
        PlaySound("FX_FLIES_1", loop: true);
        StopSong(1);
        // Once all four are off a pull no longer sends PLATE_IS_UP, so on a later visit the levers
        // have to be put to rest from here.
        if (AllFlags("LEVER1_OFF", "LEVER2_OFF", "LEVER3_OFF", "LEVER4_OFF"))
            await LetLeversRest();
        RoomStartDone();
    }

    /// <summary>They move no more, so they ask for no hand.</summary>
    async Chain LetLeversRest()
    {
        ToggleComponent<InteractiveObject>(FindObject("INT_LEVER1_OFF"), false);
        ToggleComponent<InteractiveObject>(FindObject("INT_LEVER2_OFF"), false);
        ToggleComponent<InteractiveObject>(FindObject("INT_LEVER3_OFF"), false);
        ToggleComponent<InteractiveObject>(FindObject("INT_LEVER4_OFF"), false);
    }
}
