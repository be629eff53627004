namespace Lantern.Graphs;

/// <summary>Before a gate of the fog, a caption tells what is heard beyond it. The sound goes on, so the caption comes again as long as he listens.</summary>
public sealed class ep3_fog_trigger_sound : Graph
{
    const float Pause = 6;
    readonly StdDelay pause = new();

    public required SceneObject Door;
    int visits;

    public ep3_fog_trigger_sound() => OnTrigger(enter: Listen, exit: async _ => visits++);

    async Chain Listen(SceneObject other)
    {
        var caption = FlagStringGet(GetIndexableName(Door)) + "_FAKE";
        GraphDebug.Log(caption);
        var visit = ++visits; // he may be back before the pause is over
        while (visit == visits)
        {
            ShowCC(caption, left: true, right: true, immediate: true);
            await Delay(pause, Pause);
        }
    }
}
