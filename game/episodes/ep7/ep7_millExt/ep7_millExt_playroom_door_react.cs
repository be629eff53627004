namespace Lantern.Graphs;

/// <summary>He tries the door, and reads its bill.</summary>
public sealed class ep7_millExt_playroom_door_react : Graph
{
    public required SceneObject Sprite;
    public float Pre_image_delay;
    public float Post_image_delay;

    public ep7_millExt_playroom_door_react() => OnDoorLocked(Try);

    async Chain Try()
    {
        CutsceneStart();
        PlaySound("SFX_DOOR_LOCKED");
        await PlayCharacterAnimation("", OpenTheDoorPing, Orientation.UpLeft);
        await Delay(1);
        await PlayCharacterAnimation("", OpenTheDoorPong, Orientation.UpLeft);
        EnableObject(Sprite);
        ShowInventory(false);
        await Delay(Pre_image_delay);
        await Think("PLAYROOM_LOCKED");
        ShowInventory(false);
        await Delay(Post_image_delay);
        DisableObject(Sprite);
        ShowInventory(true);
        await Delay(1.5f);
        CutsceneEnd();
        DoorLockedDone();
    }
}
