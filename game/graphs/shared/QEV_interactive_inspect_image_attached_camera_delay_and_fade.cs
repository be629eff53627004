namespace Lantern.Graphs;

/// <summary>Fades a picture in before the camera, says one line about it and fades it out.</summary>
public sealed class QEV_interactive_inspect_image_attached_camera_delay_and_fade : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";
    public float Pre_delay;
    public float Post_delay;

    [Names(Named.Here, Needed = true), Names(Named.Shown)]
    public string IMAGE = "";
    public float Pre_fade_duration;
    public float Post_fade_duration;

    public QEV_interactive_inspect_image_attached_camera_delay_and_fade() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await ChangeSpriteRendererColor(IMAGE, Color.White, Pre_fade_duration);
        await Delay(Pre_delay);
        await Think(InspectInventorySentence);
        await Delay(Post_delay);
        await ChangeSpriteRendererColor(IMAGE, Color.White with { A = 0 }, Post_fade_duration);
        CutsceneEnd();
        InspectDone();
    }
}
