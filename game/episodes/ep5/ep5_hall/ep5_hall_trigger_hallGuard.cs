/*
 * Turns the player back from the archive. The guard's look is awaited, then his warning runs
 * beside the walk to WayPoint, which lies outside the area. The thought comes the first time and
 * not again.
 */
namespace Lantern.Graphs;

/// <summary>The guard looks round, and the doctor comes back.</summary>
public sealed class ep5_hall_trigger_hallGuard : Graph
{
    public required SceneObject HallGuardFloatingText;
    public required SceneObject WayPoint;

    public ep5_hall_trigger_hallGuard() => OnTrigger(enter: _ => SendBack());

    async Chain SendBack()
    {
        CutsceneStart();
        AbortMovement();
        await SetState("ACT_HALLGUARD", "GuardingLookingBack");
        _ = Warn();
        await Delay(1);
        await MoveCharacter("", WayPoint);
        if (Once("HALLGUARD_SENT_BACK"))
            await Think("ARCHIVE_WATCHED");
        CutsceneEnd();
    }

    async Chain Warn()
    {
        await ShowFloatingText(HallGuardFloatingText, "HALLGUARD_FLOATINGTEXT", 1.5f);
        // He goes back to guarding when his words have gone, whether or not the walk is over.
        _ = SetState("ACT_HALLGUARD", "Guarding");
    }
}
