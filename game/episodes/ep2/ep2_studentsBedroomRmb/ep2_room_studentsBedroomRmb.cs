namespace Lantern.Graphs;

/// <summary>The dormitory, forty years ago: Varaza comes back from the monsignor, and is taught the watchword.</summary>
public sealed class ep2_room_studentsBedroomRmb : MemoryRoomGraph
{
    public required SceneObject wp_entrance;
    public required SceneObject waypoint1;
    public required SceneObject FT_STUDENT1;
    public required SceneObject FT_STUDENT2;
    public required SceneObject FT_VARAZA_RMB;

    public ep2_room_studentsBedroomRmb() => OnRoom(awake: AwakeWithPupil, start: Remember, exit: ExitAtOnce);

    async Chain Remember()
    {
        CutsceneStart();
        FadeColor(Color.Black);
        var flash = SetAnimatorState("Flash", "Flash");
        ShowInventory(false);
        DisableObject("Flash_rmb");
        await flash;
        PlaySong("MUSIC_MONSIGNOR_REMEMBER", loop: true);
        await ComeIn();
        await JoinTheOthers();
        await SayWatchword();
        await Forget(1);
        LoadRoom("ep2_studentsBedroom", fadeOut: false);
    }

    async Chain ComeIn()
    {
        await MoveCharacter("VarazaRmb", wp_entrance);
        await PlayCharacterCustomAnimation("ZavavirRmb", "LookLeft");
        await PlayDialog("ep2_zavavir_durada_remember_1");
        ShowInventory(false);
    }

    async Chain JoinTheOthers()
    {
        var walk = MoveCharacter("VarazaRmb", waypoint1);
        _ = ZavavirTurnsBack();
        await walk;
        CharacterLookAtDirection("VarazaRmb", Left);
        await PlayDialog("ep2_zavavir_durada_remember_2");
        ShowInventory(false);
    }

    async Chain ZavavirTurnsBack()
    {
        await Delay(1);
        _ = PlayCharacterCustomAnimation("ZavavirRmb", "ZavavirRmbIdle");
    }

    Chain SayWatchword()
    {
        _ = ShowFloatingText(FT_STUDENT1, "SLOGAN", 3);
        _ = ShowFloatingText(FT_STUDENT2, "SLOGAN", 3);
        _ = ShowFloatingText(FT_VARAZA_RMB, "SLOGAN", 3);
        return Delay(1);
    }
}
