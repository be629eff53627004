namespace Lantern.Graphs;

public sealed class ep7_coldOpen_door_react : Graph
{
    public required SceneObject RallyPoint;
    public required SceneObject DoorObstacle;

    public ep7_coldOpen_door_react() => OnReact(GoIn);

    async Chain GoIn()
    {
        CutsceneStart();
        ToggleComponent<PathObstacle>(DoorObstacle, false);
        _ = MoveCharacter(Player, RallyPoint);
        await Delay(1);
        await FadeOut(2);
        await Delay(1);
        await ShowTitleUI("COLDOPEN_SENTENCE4");
        _ = SetAnimatorState("GFX_EYES_BELOW", "LookUp");
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep7_opening", fadeOut: false);
    }
}
