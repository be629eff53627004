namespace Lantern.Graphs;

/// <summary>The doctor's voice sets Varaza down in a corridor that is not there.</summary>
public sealed class ep2_room_corridorHpn : Graph
{
    public required List<SceneObject> Spawpoints = [];

    public ep2_room_corridorHpn() => OnRoom(awake: () => AwakeWith(Spawpoints, "varazaLamp", "varazaLamp"), start: GoUnder, exit: Surface);

    async Chain GoUnder()
    {
        // or a tap into the dark would walk him to the first vision while the title is still up
        CutsceneStart();
        ShowInventory(false);
        await FadeOut(0);
        PlaySong("MUSIC_HYPNOSIS_INTRO", loop: true);
        PlaySound("FX_ROOM_HIPNOSIS_HEAVYBREATHING", loop: true);
        await Delay(1);
        await ShowTitleUI("HIPNOSIS_1");
        _ = SetAnimatorState("Flash", "IdleOut");
        await FadeIn(0.3f);
        CutsceneEnd();
        RoomStartDone();
    }

    // the rope and the child as well: whoever leaves for the menu in mid-vision must not take them along
    static Chain Surface()
    {
        StopSong(0);
        return ExitStopping(0, "FX_ROOM_HIPNOSIS_HEAVYBREATHING", "FX_ROOM_HIPNOSIS_ROPECREAK", "FX_ROOM_HIPNOSIS_BABYCRYING");
    }
}
