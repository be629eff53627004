namespace Lantern.Graphs;

/// <summary>One star, which a tap marks or unmarks. Its picture is the first child of its object.</summary>
public sealed class ep4_starrySky_star_react : Graph
{
    [Names(Named.Flag)]
    public string star_flag = "";
    public required SceneObject star_marked;
    public required SceneObject star_unmarked;

    public ep4_starrySky_star_react()
    {
        OnReact(Toggle);
        OnCustomEvent("STAR_WRONG_COMBINATION", async () => Mark(false));
        OnCustomEvent("STAR_RIGHT_COMBINATION", ShowFigures);
    }

    async Chain Toggle()
    {
        var marks = !FlagBoolCheck(star_flag);
        PlaySound(marks ? "FX_STAR_SELECTED" : "FX_STAR_UNSELECTED");
        Mark(marks);
        SendCustomEvent(marks ? "STAR_MARKED" : "STAR_UNMARKED", toAll: true);
        ReactDone();
    }

    void Mark(bool marked)
    {
        var picture = Self.Children[0];
        new ep4_changeSprite().In(picture, marked ? star_marked : star_unmarked);
        _ = SetAnimatorState(picture, marked ? "starIdle" : "starAnimation");
        FlagBoolSet(star_flag, marked);
    }

    async Chain ShowFigures()
    {
        DisableObject(Self);
        DisableObjects("star_unmarked4", "star_unmarked7", "star_unmarked25");
        EnableObjects("star_right4", "star_right7", "star_right25");
    }
}
