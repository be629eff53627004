namespace Lantern;

/// <summary>The painted stages of all episodes.</summary>
static class Backcloths
{
    public static Backcloth Of(string episode) =>
        episode switch
        {
            "ep1" => new(
                Moods.Ember,
                new(.62f, .3f),
                (Tree(560, 2), .14f, 1.02f, .9f, .42f),
                (House(330, 560, 3, 1), .62f, 1.0f, .6f, .3f),
                (GardenWall(900, 110, 2), .4f, 1.04f, 1, .16f),
                (Cat(), .3f, .83f, .9f, .04f)
            ),
            "ep2" => new(
                Moods.Mist,
                new(.4f, .28f),
                (Church(560), .58f, .98f, .84f, .46f),
                (Fence(1100, 150), .5f, 1.0f, 1, .2f),
                (Tomb(), .2f, 1.0f, .9f, .1f),
                (Tree(600, 5, -.1f), .9f, 1.04f, .9f, .06f)
            ),
            "ep3" => new(
                Moods.Night,
                new(.34f, .4f),
                (House(260, 560, 5, 2), .12f, 1, .86f, .4f),
                (House(300, 620, 7, 3), .86f, 1.02f, .9f, .34f),
                (Stall(), .62f, 1, .8f, .16f),
                (StreetLamp(560), .34f, 1.02f, .82f, .05f)
            ),
            "ep4" => new(
                Moods.Dust,
                new(.5f, .34f),
                (GothicWindow(200, 440), .2f, .8f, .9f, .62f),
                (Bookcase(230, 440, 4), .84f, 1, 1, .34f),
                (Clock(), .5f, 1, 1.1f, .12f)
            ),
            "ep5" => new(
                Moods.Moss,
                new(.5f, .3f),
                (House(560, 420, 11, 4), .5f, .96f, .72f, .46f),
                (Gate(300, 360), .5f, 1.02f, 1, .2f),
                (Wheelchair(), .82f, .99f, .9f, .05f)
            ),
            "ep6" => new(
                Moods.Velvet,
                new(.3f, .3f),
                (Waves(1300, 60), .5f, .9f, 1, .6f),
                (Rock(420, 300, 3), .8f, 1, 1, .32f),
                (House(220, 380, 9, 2), .8f, .52f, .7f, .3f),
                (Waves(1300, 70), .46f, 1.02f, 1, .3f),
                (Boat(), .28f, .95f, .8f, .06f)
            ),
            "ep7" => new(
                Moods.Mist,
                new(.66f, .3f),
                (Lighthouse(620), .7f, .94f, .6f, .4f),
                (Waves(1300, 60), .5f, .96f, 1, .34f),
                (Tree(560, 8, .2f), .12f, 1.02f, .9f, .14f),
                (Casket(), .36f, .97f, .24f, .05f)
            ),
            _ => new(
                Moods.Dust,
                new(.5f, .4f),
                (Valance(1000, 110, 7), .5f, .02f, 1, .5f),
                (Curtain(180, 600), .08f, 0, 1, .4f),
                (Curtain(180, 600), .92f, 0, 1, .4f),
                (Footlights(7, 120), .5f, .84f, 1, .3f),
                (Seats(8, 130, 5), .5f, 1.1f, .9f, .04f)
            ),
        };
}
