/*
 * Builds the credits as a train compartment with a moving country behind its window. The sky, the
 * moon and the passing things are laid first, then five reflections, and then the compartment,
 * whose walls leave the window open. The reflections go to the credits graph as its slides, and
 * that same graph is run at the end.
 */
namespace Lantern.Rooms;

/// <summary>The night train. He has the mask on his knees, and the people of the town look in at the window one by one.</summary>
public sealed class ep3_credits : EpisodeCreditsRoom
{
    /// <summary>Seconds after which the country repeats.</summary>
    const float Round = 36;
    /// <summary>
    /// The compartment walls have their own numbers, 500 and 1300 at the window's sides, so a
    /// change here moves the frame and the reflections but not the opening.
    /// </summary>
    const float WindowX = 900;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Night, 0);
        Heavens(WindowX, 600, .4f, .9f, stars: 200);
        Moon(1130, 250, 56);
        // Each thing goes from x 1900 to -100 and starts over. The last one, at 15 times a round,
        // takes 36 / 15 = 2.4 seconds, and the windmill's start of .2 puts it at 1500 first. The
        // times must be whole numbers, or things would jump when the round repeats.
        Always(
            Round,
            Passing(Knoll(1100, 170), .62f, 640, 1, 0),
            Passing(Knoll(1100, 110).Put(Church(400).Muted(), 0, 106, .3f), .58f, 640, 1, .5f),
            Passing(Knoll(900, 70).Put(Windmill(), 0, 60, .5f), .42f, 660, 3, .2f),
            Passing(Tree(420, 6, .2f), .26f, 670, 8, .7f),
            Passing(new Cut().Box(-7, 0, 14, 480).Box(-60, 430, 120, 9).Box(-46, 390, 92, 9), .12f, 660, 15, 0)
        );
        var credits = new ep3_room_credits_Component
        {
            Slide0 = Reflection(1, People.FortuneTeller),
            Slide1 = Reflection(2, People.OldLady),
            Slide2 = Reflection(3, Ep3People.Violinist),
            Slide3 = Reflection(4, People.ManInBlack),
            Slide4 = Reflection(5, People.Rirevezer),
        };
        PictureGroup("", Compartment);

        Text(1610, 470, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1610, 610, "INT_NEXTEPISODE", new ep3_credits_next_episode_Component());
        TicketButton(1610, 750, "INT_BACKTOMENU", new General_back_to_menu_season1_Component());
        Runs(credits);
    }

    /// <param name="times">How often it goes by in one round.</param>
    Cue Passing(Cut cut, float tone, float y, int times, float start) =>
        Paste(960, y, cut, tone).Cue.Goes(time => new(float.Lerp(1900, -100, (time / Round * times + start) % 1), y));

    /// <summary>Head and shoulders, whatever his height.</summary>
    ObjectBuilder Reflection(int number, Figure who)
    {
        const float size = 2.1f;
        var bust = who.Draw(Pose.Idle);
        // The foot is set lower by the figure's own scaled height, so each head comes to y 222: a
        // height of 180 would put the foot at 222 + 378 = 600.
        return Slide(number, WindowX, 790, [Paste(WindowX, 222 + bust.Bounds().Bottom * size, bust, .02f, size).Flip()]);
    }

    /// <summary>It covers what passes outside, but for the window.</summary>
    void Compartment()
    {
        Mood = Moods.Plush;
        Picture.Light = new(WindowX, 400);
        Mass(.5f, "-9,-9 500,-9 500,1090 -9,1090", low: .34f, Cover.Planks);
        Mass(.56f, "1300,-9 1929,-9 1929,1090 1300,1090", low: .16f, Cover.Planks);
        Mass(.5f, "480,-9 1320,-9 1320,140 480,140");
        Mass(.34f, "480,640 1320,640 1320,1090 480,1090", low: .16f);
        Paste(
            WindowX,
            640,
            new Cut()
                .Line(36, "-400,0 400,0 400,500 -400,500 -400,0")
                .Flame.Line(3, "-380,20 380,20 380,480 -380,480 -380,20")
                .Body.Box(-460, -44, 920, 30, 10),
            .1f
        );
        Paste(WindowX, 70, Valance(900, 90, 5), .1f);
        Gleam(250, 420, 620, 900, .75f, warm: true);
        Paste(300, 250, Sconce(), .06f, 1.3f);
        Paste(
            1610,
            250,
            new Cut().Put(Suitcase(), 0, 6).Line(8, "-260,0 260,0").Line(6, "-200,0 -200,-70").Line(6, "200,0 200,-70").Put(Crow(), 170, 4, 1.3f, flip: true),
            .03f
        );
        Paste(0, 1080, new Cut().Accent.Box(-40, 200, 150, 560, 60).Box(0, 150, 340, 110, 40).Body.Box(0, 0, 320, 150), .3f);
        Paste(170, 1070, People.VarazaAtHome.Draw(Pose.Seated with { Nod = 6 }), .02f, 1.9f);
        // The mask is pasted after him, so it lies over his knees.
        Paste(330, 810, Items.Mask(), .02f, 1.4f);
    }
}
