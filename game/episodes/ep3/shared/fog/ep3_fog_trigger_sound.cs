namespace Lantern.Graphs;

/// <summary>Before a gate of the fog, a caption tells what is heard beyond it.</summary>
public sealed class ep3_fog_trigger_sound : Graph
{
    public required SceneObject Door;

    public ep3_fog_trigger_sound() => OnTrigger(enter: Listen);

    async Chain Listen(SceneObject other)
    {
        var caption = FlagStringGet(GetIndexableName(Door)) + "_FAKE";
        ShowCC(caption, left: true, right: true, immediate: true);
        GraphDebug.Log(caption);
    }
}
