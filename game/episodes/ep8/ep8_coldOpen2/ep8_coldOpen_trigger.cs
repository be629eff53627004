namespace Lantern.Graphs;

/// <summary>At the end of the road the fog gives way to the theatre, and the camera comes to rest.</summary>
public sealed class ep8_coldOpen_trigger : TitleCardGraph
{
    public required SceneObject fog;
    public required SceneObject Doors;
    public required SceneObject SpawnTheatre;
    public required SceneObject Enter_scene;
    public Color theatre_tint = Color.White;

    public ep8_coldOpen_trigger() => OnTriggerOnce(Arrive);

    async Chain Arrive()
    {
        CutsceneStart();
        await GoIn();
        await SetAnimatorState("GFX_blackscreen_coldOpen", "BlackscreenShowing");
        SetActive(fog, false);
        await TitleCard("RirevezerUI", "COLD_OPEN_TITLE_2");
        AbortMovement(Player);
        CameraFollowObject(Player, inmediate: true);
        CameraFollowObject(null, inmediate: true);
        EnableObjects("int_theatre", "bg_theatre", "fg_theatre", "road_closed", "ACT_HOUSE");
        EnableAllChildren("HOUSE");
        DisableObjects("fog_bg", "bg_front");
        SetFloorMaterial("FS_WOOD");
        SetCharacterTintColor("rirevezer_tint", theatre_tint);
        TeleportCharacter("Rirevezer", SpawnTheatre);
        CharacterLookAtDirection("Rirevezer", Left);
        PlaySound("SFX_TERROR_1");
        _ = SetAnimatorState("GFX_blackscreen_coldOpen", "BlackscreenHiding");
        await MoveCharacter("Rirevezer", Enter_scene);
        await Delay(1);
        CutsceneEnd();
    }

    async Chain GoIn()
    {
        DisableAllChildren("ROAD");
        _ = ComeOutOfMist();
        await MoveCharacter("Rirevezer", Doors);
        await PlayCharacterAnimation("Rirevezer", OpenTheDoorPing, Orientation.UpRight);
    }

    /// <summary>The theatre has come near while he walked.</summary>
    async Chain ComeOutOfMist()
    {
        EnableObject("bg_mist");
        await SetAnimatorState("bg_mist", "Thickens");
        EnableObject("bg_front");
        await SetAnimatorState("bg_mist", "Clears");
        DisableObject("bg_mist");
    }
}
