namespace Lantern.Rooms;

/// <summary>The plan of opening titles: a list of cues that run as one animation and end in black.</summary>
public abstract class TitlesRoom : RoomScene
{
    protected List<Cue> Cues { get; } = [];

    /// <summary>A text that is seen between two moments, at that place of the view wherever the camera goes.</summary>
    protected ObjectBuilder Words(float x, float y, int size, float from, float to)
    {
        var words = ViewText(x, y, size);
        Cues.Add(words.Cue.Seen(from, to, 1.2f));
        return words;
    }

    /// <summary>A small heading over a larger line, at the bottom of the view. Their texts are the id with _HEADER and with _TEXT.</summary>
    protected void Caption(string id, float from, float to) =>
        Point(0, 0)
            .With(
                new opening_event_translate_text_Component
                {
                    FtHeader = Words(960, 940, 32, from, to),
                    TextHeader = id + "_HEADER",
                    FtContent = Words(960, 998, 50, from + .8f, to),
                    TextContent = id + "_TEXT",
                }
            );

    /// <summary>For the graph's SkipFT.</summary>
    protected ObjectBuilder Hint(float x = 1690, int size = 28) => Words(x, 1040, size, 1, 7);

    /// <summary>For the graph's OPENING_OBJECT, after all cues. It is the camera, so that a cue can move the view.</summary>
    protected ObjectBuilder Sequence()
    {
        var night = Blackout();
        night.Object.Get<SpriteRenderer>()!.SortingOrder = 1; // over the title's card as well
        Cues.Add(night.Cue.Seen(TitlesGraph.Seconds - 1.2f, fade: 1));
        return CameraObject.State("OpeningSequence", TitlesGraph.Seconds, Cues);
    }
}
