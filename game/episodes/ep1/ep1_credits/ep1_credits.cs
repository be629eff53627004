namespace Lantern.Rooms;

/// <summary>A small theatre after the play: pictures, names, and the way on.</summary>
partial class ep1_credits
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Lit(760, 430, 1000, .8f);
        Floor();
        Hang(-30, -10, Curtain(420, 1240));
        Hang(1950, -10, Curtain(420, 1240)).Flip();
        Hang(960, -10, Valance(2700, 230, 11));
        Brink(905);
        Hang(960, 907, Footlights(13, 140));
        Front(960, 1100, Seats(12, 170));

        // what was seen
        var house = Slide("Slide0", Hang(640, 800, House(330, 480, 5, 1)).Tone(.2f));
        var music = Slide("Slide1", Hang(620, 800, Gramophone(disc: true).Put(Crow(Bird.Calls), 112, 386, 1.2f)).Size(1.8f).Tone(.2f));
        var cat = Slide("Slide2", Hang(640, 800, Lynx().Put(Cat(), 190)).Size(2).Tone(.2f));

        // what is told, from below the stage to above it
        var names = new[] { Names(1), Names(2), Names(3) };
        var continues = Text(1260, -90, 46, "FT_ADVENTURECONTINUES").Moves("adventure_continues", 2, 0, 330);
        var next = Ticket(2300, 690, "INT_NEXTEPISODE").Moves("show_int_next_episode", 1.2f, -1000, 0).Forgets();
        next.Object.Get<Animator>()!.Enabled = false;
        next.Hot(new ep1_credits_next_episode_Component()).AtOnce();
        Ticket(1300, 810, "INT_BACKTOMENU").Hot(new General_back_to_menu_season1_Component()).AtOnce();

        Plays(
            new ep1_credits_Component
            {
                Slide0 = house,
                Slide1 = music,
                Slide2 = cat,
            },
            new ep1_credits_cycle_Component
            {
                FT_ADVENTURECONTINUES = continues,
                INT_NEXTEPISODE = next,
                Slide0 = names[0],
                Slide1 = names[1],
                Slide2 = names[2],
            }
        );
    }

    static Thing Slide(string _, Thing picture) => picture.Fades("Slide Fade In", 1, 0, 1).Fades("Slide Fade Out", 1, 1, 0);

    Thing Ticket(float x, float y, string name) =>
        Hang(x, y, new Cut().Pale.Shape("-190,0 190,0 178,12 190,24 178,36 190,48 178,60 190,72 -190,72 -178,60 -190,48 -178,36 -190,24 -178,12"), name)
            .With(new FloatingText { FontScale = .8f, Width = 360 });

    Thing Names(int number)
    {
        var first = Text(1260, 1200, 40);
        var second = Text(1260, 1270, 32);
        var slide = Point(1260, 1200).Moves(number == 1 ? "slide0_appear" : "slide_appear", 9, 0, -1500);
        first.Object.SetParent(slide);
        second.Object.SetParent(slide);
        return slide.With(
            new ep1_credits_beta_slide_Component
            {
                FtSlide = first,
                FtSlideName = second,
                TextSlide = $"CREDITS_SLIDE_{number}",
                NameSlide = $"CREDITS_NAME_{number}",
            }
        );
    }
}
