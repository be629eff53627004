namespace Lantern.Graphs;

/// <summary>What happens at the bedside during the first talk.</summary>
public sealed class ep6_bedroom_initial_cts : Graph
{
    public required SceneObject housekeeper_go_to_door;
    public required SceneObject rizadavu;
    public required SceneObject Obstacle;
    public float Zorozazo_pause = 1.5f;

    public ep6_bedroom_initial_cts()
    {
        OnCustomEvent("BEDROOM_CTS_RIZADAVU_LOOK_MENTOR", () => MoveRizadavu("sit_down"));
        OnCustomEvent("BEDROOM_CTS_RIZADAVU_LOOK_ZIZUVURAZ", () => MoveRizadavu("stand_up"));
        OnCustomEvent("BEDROOM_CTS_RIZADAVU_PAUSE", Pause);
        OnCustomEvent("BEDROOM_CTS_HOUSEKEEPER_GO_OUT", SendHerOut);
        OnCustomEvent("BEDROOM_CTS_HOUSEKEEPER_LOOK_RIZADAVU", TurnHer);
    }

    async Chain MoveRizadavu(string movement)
    {
        CutsceneStart();
        await SetAnimatorState(rizadavu, movement);
        await GoOnAfter(.1f);
    }

    async Chain Pause()
    {
        CutsceneStart();
        await GoOnAfter(Zorozazo_pause);
    }

    async Chain TurnHer()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("housekeeper", Idle, Orientation.NormalRight);
        await GoOnAfter(.1f);
    }

    async Chain SendHerOut()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        await MoveCharacter("housekeeper", housekeeper_go_to_door);
        await FadePeople(.4f, "housekeeper");
        DestroyCharacter("housekeeper");
        ToggleComponent<PathObstacle>(Obstacle, true);
        await Delay(1);
        ShowDialogueFrame(true);
        CutsceneEnd();
        DialogResume();
    }

    async Chain GoOnAfter(float seconds)
    {
        await Delay(seconds);
        CutsceneEnd();
        DialogResume();
    }
}
