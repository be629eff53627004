namespace Lantern.Rooms;

/// <summary>The gauze from the front, lit from behind: the people of the episode pass over it as shadows, and then the things he carried.</summary>
public sealed class ep4_credits : EpisodeCreditsRoom
{
    const float GauzeX = 660;
    const float SecondsForEach = 2.5f;

    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(GauzeX, 420, 900, .95f);
        Paste(GauzeX, 110, Valance(1100, 110, 6), .08f);
        DarkBelow(720);

        Text(1560, 400, 46, "FT_ADVENTURECONTINUES");
        TicketButton(1560, 560, "INT_NEXTEPISODE", new ep4_credits_next_episode_Component());
        TicketButton(1560, 700, "INT_BACKTOMENU", new General_back_to_menu_season1_Component());
        Runs(
            new ep4_room_credits_Component
            {
                Slide0 = Silhouette(1, People.Rirevezer.Draw(Pose.Idle)),
                Slide1 = Silhouette(2, Ep4People.Veridovade.Draw(Pose.Idle)),
                Slide2 = Silhouette(3, Chair().Put(People.Varaza.Draw(Pose.Seated with { Holds = Held.Book }))),
                Slide3 = Belongings(),
            }
        );
    }

    ObjectBuilder Silhouette(int number, Cut who) => Slide(number, GauzeX, 800, [Paste(GauzeX, 720, who, .04f, 1.1f)]);

    ObjectBuilder Belongings()
    {
        Cut[] things = [Items.WoodenBird(), Ep4Items.Bulb(red: true), Ep4Items.Picture(), Ep4Items.LensRing(), Ep4Items.Needle()];
        var cues = things.Select((thing, i) => Paste(GauzeX, 600, thing, .06f, 3).Cue.Seen(i * SecondsForEach, (i + 1) * SecondsForEach));
        return Point(GauzeX, 600).State("ObjectsPreviewAnimation", things.Length * SecondsForEach, cues);
    }
}
