namespace Lantern.Graphs;

/// <summary>One of the two ways off the stage.</summary>
public abstract class StageExitGraph : Graph
{
    public required SceneObject RALLY_POINT_DOOR;
    public required SceneObject Rirevezer;

    protected StageExitGraph() => OnInspect(Leave);

    /// <summary>The screen is black by then.</summary>
    protected abstract void End();

    async Chain Leave()
    {
        CutsceneStart();
        CharacterLookAt("", Rirevezer);
        ShowInventory(false);
        await MoveCharacter("", RALLY_POINT_DOOR);
        await FadePeople(1, "Zizuvuraz");
        PlaySound("SFX_HIT_2");
        StopSound("SFX_CURTAIN_CLOSE", .1f);
        await FadeOut(.1f);
        CutsceneEnd();
        End();
    }
}
