/*
 * Calls nodes with missing, destroyed or unsuitable things and compares exactly what they log. Two
 * tables hold the calls: in mishaps the key is itself the expected log, in silent it only names
 * the case and the log must be empty. The constructor puts a stone and a lamp into a new world,
 * then a theory picks a call by its key and LogOf runs it while a LogCapture listens.
 */
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

/// <summary>A node that can't do its work says so once, and nothing breaks.</summary>
public sealed class NodeErrorTests
{
    /// <summary>
    /// Each key is compared letter by letter with the log, odd spelling included, so changing a
    /// node's message means changing its key here. A " / " parts two entries: enabling fast travel
    /// for "far" must log two errors, in that order. The names are chosen for what they lack: "far"
    /// and "Nobody" are not placed, and "stone" has nothing but its IndexableItem. The calls are
    /// lambdas because Stone and Gone need the world that the constructor opens.
    /// </summary>
    static readonly Cases<Action> mishaps = new()
    {
        ["Error: Object Set State: object == null"] = () => new Act_SetState().In("", null, "lit"),
        ["Information: Object Set State: not found, assumed object exists in other room."] = () => new Act_SetState().In("far", null, "lit"),
        ["Error: State: blue not found in the Object States component of lamp"] = () => new Act_SetState().In("lamp", null, "blue"),
        ["Information: Object state cannot be retrieved from existing object, nor existing flag."] = () => new Act_GetState().In("far", null, out _),
        ["Warning: Something went wrong: it seems spawn point array have lenght equal to 0 or is null"] = () => new Act_ChooseSpawnPoint().In([], out _),
        ["Warning: No spawnpoints matches with the previous rooms!! The first spawn point in the list will be chosen"] = () =>
            new Act_ChooseSpawnPoint().In([Stone], out _),
        ["Warning: There is no game object attached!"] = () => new Act_getIndexableName().In(Gone(), out _),
        ["Warning: The game object is not an indexable item!!"] = () => new Act_getIndexableName().In(new("pebble"), out _),
        ["Error: Character [Not specified!] not found, or not player controllable!"] = () => new Act_SetPlayerCharacter().In("", Gone()),
        ["Error: Character [stone] not found, or not player controllable!"] = () => new Act_SetPlayerCharacter().In("Nobody", Stone),
        ["Error: Target not specified!"] = () => new Act_MoveCharacter().In("", Stone, Gone()),
        ["Error: Character [Nobody] not found, or not movable!"] = () => new Act_MoveCharacter().In("Nobody", null, Stone),
        ["Error: Character Not Found"] = () => new Act_ChangeCharacterColor().In(null, "Nobody", default),
        ["Warning: No object has been setted!"] = () => new Act_LookAtObject().In(Gone()),
        ["Error: PlayCharacterAnimation: Character not found!"] = () => new Act_PlayCharacterAnimation().In("", Stone, Idle, default, false, 0),
        ["Information: Play Character Animation: Character not found or specified!"] = () => new Act_PlayCustomAnimation().In("Nobody", null, "Wave", 0),
        ["Error: Pause Animation: Object not found or not specified!"] = () => new Act_AnimationPause().In(null, "stone"),
        ["Error: The object has no animator component attached"] = () => new Act_ChangeAnimatorController().In(Stone, "", "stone"),
        ["Information: Character has not sprite renderer"] = () => new Act_ChangeCharacterColor().In(Stone, "", default),
        ["Error: Object not specified!"] = () => new Act_SetCharacterTintColor().In(Stone, "far", default),
        ["Error: No CharacterTint component in this object!"] = () => new Act_SetCharacterTintColor().In(Stone, "", default),
        ["Error: Enable Object: Object not found or not specified!"] = () => new Act_DisableObject().In(Gone(), ""),
        ["Information: Enable Object: Assumed object far is Deactivable in other room."] = () => new Act_SetInteractiveState().In(null, "far", default),
        ["Warning: The object is not indexable. Checking if the object is a character / Error: The object is not a character either."] = () =>
            new Act_MakeVisible().In(null, "far"),
        ["Error: The given object is not interactive"] = () => new Act_SetInteractiveState().In(Stone, "", default),
        ["Error: SCN0 Configure Object: Error, object not set, or not Interactive Object"] = () =>
            new Act_ConfigInteractiveObject().In(Stone, default, default, default, default, default, default),
        ["Error: Set Rally Point: Rally point not specified!"] = () => new Act_SetRallypoint().In("stone", null, Gone()),
        ["Error: Set Rally Point: Not found!"] = () => new Act_SetRallypoint().In("far", null, Stone),
        ["Information: no object name"] = () => new Act_ChangeSpriteRendererColor().In("", default, 1),
        ["Information: no object found with that name"] = () => new Act_ChangeSpriteRendererColor().In("far", default, 1),
        ["Information: object has not sprite renderer"] = () => new Act_ChangeSpriteRendererColor().In("stone", default, 1),
        ["Error: No Indexable item with that name / Error: No door name or door object provided"] = () => new Act_EnableFastTravel().In("far", null, true),
        ["Error: The object doesn't have a Door component"] = () => new Act_EnableFastTravel().In("stone", null, true),
        ["Warning: The object is not indexable."] = () => new Act_ActivateParticleEmitter().In(null, "far", null, 0),
        ["Error: The object does not have a particle system."] = () => new Act_DeactivateParticleEmitter().In(null, "stone"),
        ["Information: Camera Follow Object: Camera not specified!"] = () => new Act_CameraFollowObject().In(null, true),
        ["Information: Camera Follow Object: Object not specified! / Information: Camera Follow Object: Camera not specified!"] = () =>
            new Act_SetFollowTarget().In(null, true),
        ["Error: No Camera Bounds found!"] = () => new Act_ChangeCameraBounds().In(Gone()),
        ["Error: This camera don't have a RoomCamera component attached!"] = () => new Act_ChangeCameraBounds().In(Stone),
        ["Error: No altar component in this object!"] = () => new Act_RemoveClap().In(Stone, ""),
        ["Error: No object given"] = () => new Act_UpdateAltarPuzzle().In(Stone, "far"),
        ["Error: No altar puzzle component in the given object!"] = () => new Act_UpdateAltarPuzzle().In(Stone, ""),
        ["Information: Object not found"] = () => new Act_FadeInQEVAudio().In("far", null, 1),
        ["Error: Item: INV_NOTHING does not exits!"] = () => new Act_InventoryRemoveItem().In("INV_NOTHING"),
        ["Error: Inventory Has Item: item INV_NOTHING not found!"] = () => new Act_InventoryHasObject().In("INV_NOTHING"),
        ["Warning: [INFO] No inventory item with the name INV_CROW"] = () => new Act_SendCombineEvent().In("INV_CROW", "stone"),
        ["Error: Show Floating Text: Game Object must be has a Floating Text component!"] = () => new Act_HideFloatingText().In(Stone),
    };

    /// <summary>
    /// These calls achieve nothing either, but must not log. Compare them with their neighbours in
    /// mishaps: an unknown state is an error on the lamp, which has ObjectStates, but passes
    /// quietly on the stone, which has none. Likewise emitting particles warns for the name "far"
    /// without an object, but not when the stone is handed over. A node that begins to log in such
    /// a case fails here.
    /// </summary>
    static readonly Cases<Action> silent = new()
    {
        ["a spawn without a place"] = () => new Act_SpawnCharacter().In("varaza", Gone(), out _),
        ["a state of what keeps none"] = () => new Act_SetState().In("stone", null, "lit"),
        ["an animation of nothing"] = () => new Act_SetAnimatorState().In(Gone(), "far", "Flicker", 0),
        ["a turn without a player"] = () => new Act_CharacterLookAt().In("Nobody", null, null, ""),
        ["particles of an object that is given"] = () => new Act_ActivateParticleEmitter().In(Stone, "stone", null, 0),
        ["a text in no label"] = () => new Act_ShowTextLabel().In(Stone, "", "SAY", false, default, 1),
        ["a full picture of nothing"] = () => new Act_FullImageShow().In(Stone),
        ["a fade of no sound"] = () => new Act_FadeOutAudioSource().In("far", 1),
        ["a picture of what is not carried"] = () => new Act_InvChangeTexture().In("INV_CROW", 1),
        ["a dial that is none"] = () => new Act_Ep6DialAdvance().In(Stone),
        ["a letter that the episode has not"] = () => new Act_Ep6LetterEffect().In(),
    };

    /// <summary>
    /// Runs anew for each row, as xUnit makes an instance per case, so what one call changes in the
    /// room does not reach the next.
    /// </summary>
    public NodeErrorTests()
    {
        // Must come first, because Place loads into the current world.
        TestWorld.Open("EP1");
        Place("stone");
        // Knows only "lit", which makes "blue" the unknown state that the table expects to be
        // reported.
        Place("lamp", new ObjectStates { States = ["lit"] });
    }

    /// <summary>
    /// Hands the theory only the keys; the test looks the delegate up again by its key.
    /// </summary>
    public static TheoryData<string> Mishaps => mishaps.Names;
    public static TheoryData<string> Silent => silent.Names;

    /// <summary>
    /// Looked up at each use, since every case has its own world and a kept reference would point
    /// into an earlier one.
    /// </summary>
    static SceneObject Stone => World.Current.Find("stone")!;

    /// <summary>
    /// Compares the whole log, so an additional line fails the case just as a missing one does.
    /// </summary>
    [Theory, MemberData(nameof(Mishaps))]
    public void It_is_logged(string lines) => Assert.Equal(lines, LogOf(mishaps[lines]));

    [Theory, MemberData(nameof(Silent))]
    public void Some_are_passed_over_in_silence(string what) => Assert.Equal("", LogOf(silent[what]));

    /// <summary>
    /// Gives a reference that is not null although its object has left the world. Nodes must take
    /// it for missing, just like null. It is called inside the captured step, so placing and
    /// destroying must log nothing themselves, or the keys would no longer match.
    /// </summary>
    static SceneObject Gone()
    {
        var thing = Place("gone");
        World.Current.DestroyNow(thing);
        return thing;
    }

    /// <summary>
    /// Joins what was logged during the call, and gives an empty text if nothing was, which is what
    /// the silent cases expect.
    /// </summary>
    static string LogOf(Action call)
    {
        // Disposed even when the call throws; otherwise the capture would stay subscribed to the
        // log and go on noting lines.
        using var minutes = new LogCapture();
        call();
        return string.Join(" / ", minutes.Lines);
    }
}
