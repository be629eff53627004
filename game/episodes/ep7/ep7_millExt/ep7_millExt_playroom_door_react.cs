/*
 * Plays the whole answer to the locked door: he tries it in two movements a second apart, then
 * ShowNear brings up the bill in Sprite with PLAYROOM_LOCKED. DoorLockedDone comes last, after the
 * cutscene is over.
 */
namespace Lantern.Graphs;

/// <summary>He tries the door, and reads its bill.</summary>
public sealed class ep7_millExt_playroom_door_react : NearViewGraph
{
    public required SceneObject Sprite;

    public ep7_millExt_playroom_door_react() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        PlaySound("SFX_DOOR_LOCKED");
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.UpLeft);
        await Delay(1);
        await PlayCharacterAnimation("", OpenTheDoorPong, Orientation.UpLeft);
        await ShowNear(Sprite, "PLAYROOM_LOCKED");
        await Delay(1.5f);
        CutsceneEnd();
        DoorLockedDone();
    }
}
