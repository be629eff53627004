/*
 * Takes the player from the tower's outside into ep7_lighthouseTree when the door opens, with a
 * climb on the stairs beforehand only if he stands at the rally point.
 */
using System.Numerics;

namespace Lantern.Graphs;

/// <summary>From the foot of the stairs he is seen to climb them.</summary>
public sealed class ep7_lightHouseExt_lighthouseTree_door : Graph
{
    public required SceneObject Rally_Point;
    public float THRESHOLD = 0.1f;
    public float FadeTime;

    public ep7_lightHouseExt_lighthouseTree_door() => OnDoorOpen(Climb);

    async Chain Climb()
    {
        CutsceneStart();
        // No player, or one farther off than THRESHOLD: the climb is left out and the room loads
        // with its own fade.
        if (Player is not { } doctor || Vector3.Distance(doctor.Position, Rally_Point.Position) > THRESHOLD)
        {
            LoadRoom("ep7_lighthouseTree", fadeOut: true);
            return;
        }
        // Not awaited, so the picture darkens during the climb; the load below therefore asks for
        // no second fade.
        _ = FadeOut(FadeTime);
        await StartFakeAnimation("GFX_FAKE_STAIRS_ZIZUVURAZ", "upstairs");
        CutsceneEnd();
        LoadRoom("ep7_lighthouseTree", fadeOut: false);
    }
}
