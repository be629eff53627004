/*
 * Reports the room awake before it runs Act_DebugTestLocUrl, and starts the logo's fade without
 * awaiting it, so the room can count as started while the logo is still appearing.
 */
namespace Lantern.Graphs;

/// <summary>A start room that shows the name of the game.</summary>
public sealed class general_room_start : Graph
{
    public Texture2D? cursor;

    [FoundAtStart("GameLogo")]
    public SceneObject? logo;

    public general_room_start() => OnRoom(Awake, Start, async () => RoomExitDone());

    async Chain Awake()
    {
        RoomAwakeDone();
        new Act_DebugTestLocUrl().In();
    }

    async Chain Start()
    {
        ShowInventory(false);
        _ = SetAnimatorState(logo, "fade_in_logo");
        RoomStartDone();
        SetCursorState(InputManager.CursorModes.Custom, cursor);
    }
}
