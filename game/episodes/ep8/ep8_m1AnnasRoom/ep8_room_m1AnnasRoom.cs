/*
 * Plays the memory from start to end as one chain: he goes to the bed and speaks, the camera looks
 * at Anna's eyes, he puts the page away and walks to the window, and the picture dissolves to
 * white. Steps thrown away with a discard run beside the next ones, and the delays after them set
 * the timing. The last step records the memory as done and returns to the hub.
 */
namespace Lantern.Graphs;

/// <summary>Zavavir comes to ask Anna a second time, and goes to the window instead.</summary>
public sealed class ep8_room_m1AnnasRoom : ZavavirMemoryGraph
{
    public required List<SceneObject> SpawnPoints;
    public required SceneObject RP_Point_bed;
    public required SceneObject camera;

    [FoundAtStart("RP_window")]
    public SceneObject? window;

    public ep8_room_m1AnnasRoom() => OnRoom(Awake, Play, ExitAtOnce);

    Chain Awake() => AwakeWith(SpawnPoints, "Zavavir", "zavavir");

    async Chain Play()
    {
        await Dawn();
        await Delay(3);
        await SpeakToAnna();
        // The camera and her eyes start together, so that the lids close while the camera is near.
        // Neither is awaited; the wait of 2 below brings in the page before the camera is fully
        // back.
        _ = SetAnimatorState(camera, "SeesHerEyes");
        _ = SetAnimatorState("GFX_ANNA_LYING", "ShutsHerEyes");
        await Delay(2);
        _ = PlayCharacterCustomAnimation("", "PutsPageAway");
        await Delay(2);
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft);
        await Delay(2);
        await MoveCharacter("", window);
        await Brood();
        await Delay(3);
        await Dissolve();
    }

    async Chain SpeakToAnna()
    {
        await MoveCharacter("", RP_Point_bed);
        PlaySound("CROW_FLY_AWAY");
        // The crow is gone after 1.6, before the wait ends and he turns to Anna.
        _ = SetAnimatorState("GFX_CROW", "crow-fly-away");
        await Delay(2);
        await PlayCharacterAnimation("", Idle, Orientation.UpRight);
        _ = PlayCharacterCustomAnimation("", "TakesOutPage");
        await Delay(4);
        await PlayDialog("ep8_zavavir_to_anna");
        ShowInventory(false);
    }

    async Chain Dissolve()
    {
        _ = SetAnimatorState(camera, "twirl_effect");
        FadeColor(Color.White);
        StopSound("AMB_ZAVAVIRS", 3);
        await FadeOut(3);
        _ = SetAnimatorState("GFX_WHITE_CROWS", "Pass");
        await Delay(4);
        // Must be set before the hub loads, since the hub reads this flag to show the mask piece
        // and open the beach path.
        FlagBoolSet("ZAVAVIR_SHADOW3_DONE", true);
        LoadRoom("ep8_hub2", false);
    }
}
