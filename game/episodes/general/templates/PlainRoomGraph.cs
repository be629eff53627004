/*
 * Awaits a nested QEV_spawn_and_camera_set before it reports the room awake, so the start does not
 * come before the character is placed. Subclasses supply the character, the template and the
 * entries.
 */
namespace Lantern.Graphs;

/// <summary>A room in which nothing happens but that somebody comes in.</summary>
public abstract class PlainRoomGraph : Graph
{
    readonly string character;
    readonly string template;

    protected PlainRoomGraph(string character, string template)
    {
        (this.character, this.template) = (character, template);
        OnRoom(Awake, async () => RoomStartDone(), async () => RoomExitDone());
    }

    /// <summary>
    /// Read in Awake, not in the constructor, because the subclasses' required lists are filled
    /// only after the constructor has run.
    /// </summary>
    protected abstract IReadOnlyList<SceneObject> Entries { get; }

    async Chain Awake()
    {
        await Nested<QEV_spawn_and_camera_set>().In([.. Entries], character, template);
        RoomAwakeDone();
    }
}
