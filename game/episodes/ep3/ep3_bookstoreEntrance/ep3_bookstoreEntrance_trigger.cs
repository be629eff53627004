/*
 * Stops him at either side of the shop door, plays a knock and turns him to the door. Before the
 * first look this exchanges the door for its keyhole; after it, the louder consequence is silence,
 * as the song stops for good.
 */
namespace Lantern.Graphs;

/// <summary>As he walks off, something knocks from inside the shop.</summary>
public sealed class ep3_bookstoreEntrance_trigger : Graph
{
    public required SceneObject DoorBookstoreLook;

    public ep3_bookstoreEntrance_trigger() => OnTrigger(enter: Knock);

    async Chain Knock(SceneObject other)
    {
        CutsceneStart();
        AbortMovement("Varaza");
        if (FlagBoolCheck("FIRST_PEEK"))
        {
            StopSong(0.25f);
            FlagBoolSet("BOOKSTOREENTRANCE_NOSONG", true);
            await TurnAfter("FX_KNOCK_2");
        }
        else
        {
            await TurnAfter("FX_KNOCK_1");
            // The door itself must go for the keyhole to be used; the peek graph brings it back
            // after the second look.
            DisableObject("DOOR_BOOKSTOREENTRANCE_BOOKSTORERECEPTION");
            EnableObject("INT_DOOR_PEEK");
        }
        CutsceneEnd();
    }

    async Chain TurnAfter([Names(Named.Sound)] string knock)
    {
        // The knock is heard to its end before he turns.
        await PlaySoundToEnd(knock);
        CharacterLookAt("Varaza", DoorBookstoreLook);
        await Think("KEYHOLE_NOISE");
    }
}
