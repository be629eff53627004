namespace Lantern.Graphs;

/// <summary>The last room, played from start to end without the player: he finds the eye, and the old monsignor under it.</summary>
public sealed partial class ep2_room_secretRoom : Graph
{
    const string Monsignor = "Monsignorold";

    public required List<SceneObject> Spawpoints = [];
    public required SceneObject wp_durududu1;
    public required SceneObject wp_durududu2;
    public required SceneObject wp_durududu3;
    public required SceneObject wp_verare1;
    public required SceneObject wp_durududu5;
    public required SceneObject wp_zuduzev1;
    public required SceneObject lp_eye;
    public required SceneObject wp_verare3;
    public required SceneObject wp_verare2;
    public required SceneObject Text_burning;
    public required SceneObject wp_durududu4;

    public ep2_room_secretRoom()
    {
        OnRoom(awake: () => AwakeWith(Spawpoints, "Varaza", "varaza"), start: Play, exit: ExitAtOnce);
        OnCustomEvent("VERARE1", MonsignorGoesToEye);
        OnCustomEvent("DURADA1", VarazaTurnsToEye);
        OnCustomEvent("VERARE2", MonsignorWalksAway);
        OnCustomEvent("DURADA3", MonsignorComesBack);
        OnCustomEvent("VERARE5", MonsignorTurnsToVaraza);
        OnCustomEvent("VARAZA_LOOKS_AT_EYE", VarazaLooksUp);
    }

    async Chain Play()
    {
        ShowInventory(false);
        PlaySong("MUSIC_SECRET_ROOM", loop: true);
        CutsceneStart();
        await Arrive();
        await PlayDialog("ep2_verare_durada_final_conversation");
        await Burn();
        await Ambush();
        await Bury();
        LoadRoom("ep2_credits", fadeOut: false);
    }

    async Chain Arrive()
    {
        await GazeFrom(wp_durududu1);
        await GazeFrom(wp_durududu2);
        await MoveCharacter("Varaza", wp_durududu3);
        CharacterLookAtDirection("Varaza", Right);
        await MoveCharacter(Monsignor, wp_verare1);
        await Delay(0.5f);
    }

    async Chain GazeFrom(SceneObject place)
    {
        await MoveCharacter("Varaza", place);
        CharacterLookAt("Varaza", lp_eye);
        await Delay(1);
    }

    async Chain MonsignorGoesToEye()
    {
        DialogResume();
        await MoveCharacter(Monsignor, wp_verare2);
        CharacterLookAt(Monsignor, lp_eye);
    }

    async Chain VarazaTurnsToEye()
    {
        CharacterLookAt("Varaza", lp_eye);
        DialogResume();
    }

    async Chain MonsignorWalksAway()
    {
        ShowDialogueFrame(false);
        CharacterLookAt("Varaza", wp_verare3);
        _ = MoveCharacter(Monsignor, wp_verare3);
        DialogResume();
    }

    async Chain MonsignorComesBack()
    {
        ShowDialogueFrame(false);
        await MoveCharacter(Monsignor, wp_verare2);
        DialogResume();
    }

    static async Chain MonsignorTurnsToVaraza()
    {
        CharacterLookAt(Monsignor, GetCharacter("Varaza"));
        DialogResume();
    }

    static async Chain VarazaLooksUp()
    {
        CharacterLookAtDirection("Varaza", UpRight);
        DialogResume();
    }
}
