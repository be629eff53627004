namespace Lantern.Rooms;

/// <summary>The plan of an episode's credits: any number of slides, and tickets for the ways on.</summary>
public abstract class EpisodeCreditsRoom : RoomScene
{
    const float Fade = 1;

    /// <summary>The episode's graph that writes a slide's two lines, still without its values.</summary>
    protected virtual GraphComponent NewSlideTexts() => new credits_slide_texts_Component { FtSlide = null!, FtSlideName = null! };

    /// <summary>
    /// Pictures that come and go with a name and a line below it, the texts CREDITS_NAME_ and CREDITS_SLIDE_ with that number.
    /// It has the states of both <see cref="CreditsGraph"/> and <see cref="CreditsCycle"/>.
    /// </summary>
    /// <param name="action">What the pictures do while they are seen.</param>
    protected ObjectBuilder Slide(int number, float x, float y, ObjectBuilder[] pictures, params Cue[] action)
    {
        var (name, line) = (Text(x, y, 52), Text(x, y + 62, 36));
        ObjectBuilder[] all = [.. pictures, name, line];
        Cue[] passing = [.. action, .. Seen(0, CreditsCycle.Seconds)];
        return Point(x, y)
            .State("Slide Fade In", 6, [.. action, .. Seen(0, 9999)])
            .State("Slide Fade Out", Fade, Seen(-Fade, Fade))
            .State("slide0_appear", CreditsCycle.Seconds, passing)
            .State("slide_appear", CreditsCycle.Seconds, passing)
            .With(SlideTexts(number, name, line));

        IEnumerable<Cue> Seen(float from, float to) => all.Select(thing => thing.Cue.Seen(from, to, Fade));
    }

    /// <summary>A paper ticket that the room's graph labels. It can be tapped only while it is seen.</summary>
    protected ObjectBuilder TicketButton(float x, float y, string name, GraphComponent graph, Cut? paper = null) =>
        Hang(x, y, paper ?? Ticket(), name)
            .Tone(0)
            .With(
                new FloatingText
                {
                    FontScale = .85f,
                    Width = 420,
                    TextColor = UiColors.Ink,
                    DropShadow = false,
                }
            )
            .With(new TappableWhileSeen())
            .NotSaved()
            .Hotspot(graph)
            .WithoutWalking();

    GraphComponent SlideTexts(int number, SceneObject name, SceneObject line)
    {
        var component = NewSlideTexts();
        var texts = (CreditsSlideTexts)component.Graph;
        (texts.FtSlideName, texts.NameSlide) = (name, $"CREDITS_NAME_{number}");
        (texts.FtSlide, texts.TextSlide) = (line, $"CREDITS_SLIDE_{number}");
        return component;
    }
}
