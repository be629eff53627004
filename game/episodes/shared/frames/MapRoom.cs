using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The plan of a world map, whose places are drawn in one by one.</summary>
public abstract class MapRoom : RoomScene
{
    /// <summary>Seconds in which the road is drawn; then the model stands up.</summary>
    const float RoadTime = 1.4f;

    /// <summary>
    /// A model on a name scroll, with the road that leads to it. It is the door and its own label, and keeps one of three states:
    /// "Disabled" (neither seen nor tapped), "Transition" (being drawn in) and "Enabled". Write it after all papers.
    /// </summary>
    /// <param name="road">A line in pixels of the picture that ends at the place.</param>
    /// <param name="drawn">It begins "Enabled".</param>
    protected ObjectBuilder Place<TRoom>(string door, float x, float y, Cut model, string road, bool drawn = false, params GraphComponent[] graphs)
        where TRoom : RoomScene
    {
        var dashes = Dashes(road);
        var place = Hang(x, y, PopUp(model.Unlit(), 240), door).Tone(.04f);
        ObjectBuilder[] all = [.. dashes, place];
        place.With(
            new FloatingText
            {
                FontScale = .68f,
                Width = 240,
                TextColor = UiColors.Ink,
                DropShadow = false,
            }
        );
        var standsUp = place.Cue.Seen(RoadTime).Grows(time => .6f + .4f * Easing.Between(time, RoadTime, RoadTime + .6f));
        return place
            .State("Disabled", .1f, all.Select(part => part.Cue.Fades(_ => 0)))
            .State("Transition", RoadTime + .7f, [standsUp, .. dashes.Select((dash, i) => dash.Cue.Seen(RoadTime * i / dashes.Length, fade: .1f))])
            .State("Enabled", .1f, [place.Cue.Grows(_ => 1), .. all.Select(part => part.Cue.Fades(_ => 1))])
            .Then("Transition", "Enabled")
            .With(new ObjectStates { States = ["Disabled", "Transition", "Enabled"], DefaultState = drawn ? 2 : 0 })
            .With(new TappableWhileSeen())
            .LeadsTo<TRoom>(null, graphs)
            .StandsOpen();
    }

    ObjectBuilder[] Dashes(string road)
    {
        using var line = Outline.Path(Outline.Parse(road), closed: false);
        return [.. Outline.Sample(line, 12).First().Chunk(2).Where(ends => ends.Length == 2).Select(ends => Dash(ends[0], ends[1] - ends[0]))];

        ObjectBuilder Dash(SKPoint from, SKPoint reach) => Paste(from.X, from.Y, new Cut().Accent.Line(4.5f, (0, 0), (reach.X, -reach.Y)), 0);
    }
}
