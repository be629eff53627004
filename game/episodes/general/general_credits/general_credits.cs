namespace Lantern.Rooms;

/// <summary>The credits of season two.</summary>
partial class general_credits
{
    protected override void Write()
    {
        var menu = new CreditsMenu();
        WriteCredits(menu, menu.Back_Click);
        Plays(
            menu,
            new credits_room_Component
            {
                cursor = CursorPicture.Normal,
                VellmoorCredits = Page("CREDITS_MAKER"),
                QuillhartCredits = Page("CREDITS_PARTNER"),
            }
        );
    }
}

/// <summary>The credits of season one: it rains, and now and then there is thunder.</summary>
partial class general_credits_season1
{
    const float Storm = 19;

    protected override void Write()
    {
        var menu = new CreditsMenu();
        WriteCredits(menu, menu.BackSeason1_Click);
        Plays(
            menu,
            new credits_season1_room_Component
            {
                cursor = CursorPicture.Normal,
                VellmoorCredits = Page("CREDITS_MAKER"),
                QuillhartCredits = Page("CREDITS_PARTNER"),
            }
        );
        Point(0, 0)
            .With(new credits_season1_thunder_Component())
            .With(new AnimEventToGraph())
            .With(new Animator { Controller = new AnimatorController().Add("storm", Thunder()) });
    }

    static AnimationClip Thunder() => new("storm", Storm) { Loops = true, Events = [new(Storm * .6f, nameof(AnimEventToGraph.GraphEvent), "THUNDER")] };
}
