namespace Lantern;

// What is played besides. These hang in small frames, so they have few things, and large ones.
sealed partial class EpisodeArtwork
{
    void Ritual()
    {
        Indoors(Moods.Cellar, Cover.Stone);
        Put(960, 910, OpenArch(420, 780), .3f);
        Put(960, 1010, Candelabra(), .04f, 3.4f);
        Put(480, 1030, People.Lord, 1.9f);
        Put(1440, 1030, People.Ghost, 1.9f, Facing.Left);
    }

    void Examination()
    {
        Indoors(Moods.Moss, Cover.Tiles);
        Put(1150, 0, Chandelier(), .1f, 1.4f);
        Put(1150, 1020, Table(460, 150), .06f, 2);
        Put(1150, 722, UnderSheet().Fallen(), .1f, 1.4f);
        Put(440, 1040, People.Doctor, 2.1f, pose: Pose.Reach);
    }

    void SilentFilm()
    {
        Indoors(Moods.Black, Cover.Plain, 840);
        Put(1300, 860, StreetLamp(), .14f, 1.15f);
        Put(820, 900, People.Undertaker, 1.6f, pose: Pose.Walk(.25f));
        Put(0, 1080, FilmEdge(), 0);
        Put(1740, 1080, FilmEdge(), 0);

        static Cut FilmEdge() => new Cut().Box(0, 0, 180, 1080).Pale.Repeat(6, (cut, i) => cut.Box(50, 45 + i * 180, 80, 90, 14));
    }

    void Conversation()
    {
        Indoors(Moods.Ember, Cover.Paper);
        Put(960, 910, Fireplace(), .2f, 1.7f);
        Put(440, 1050, People.Captain, 2.1f, pose: Pose.Talk);
        Put(1480, 1050, People.OldLady, 2.1f, Facing.Left);
    }

    void Reading()
    {
        Indoors(Moods.Night, Cover.Planks);
        Put(330, 910, Bookcase(260, 440, 4), .26f, 1.8f);
        Put(1600, 910, Bookcase(260, 440, 2), .26f, 1.8f);
        Put(1200, 1020, Nightstand().Put(TableLamp(), 0, Nightstand().Bounds().Bottom), .06f, 2);
        Put(800, 1050, People.Clerk with { Held = Held.Book }, 2.2f);
    }

    void Keepsakes()
    {
        Indoors(Moods.Dust, Cover.Paper, 820);
        Put(420, 830, Items.WoodenBird(), .08f, 4.4f);
        Put(980, 830, Items.Mask(), .08f, 5.6f);
        Put(1520, 830, Items.Bell(), .08f, 4.4f);
    }

    // The names roll over the right half of these two.

    void CurtainCall()
    {
        var bow = Pose.Idle with { Lean = 24, Nod = 14, NearHand = new(30, -70) };
        Mood = Moods.Velvet;
        Haze = .14f;
        Backlight(640, 430, 1150, .95f);
        Moon(640, 430, 240);
        Clouds(320, .68f, 3, 6);
        Hill(.46f, "0,760 ~500,790 ~1200,730 1920,770");
        Put(1560, 860, Tree(560, 2, -.2f), .36f);
        Fog(680, 900, .6f);
        Hill(.14f, "0,880 1920,880");
        Put(290, 925, People.Sister, 1.1f);
        Put(460, 925, People.Captain, 1.1f, pose: bow);
        Put(700, 930, People.Varaza, 1.15f, Facing.Left);
        Put(920, 925, People.Anna, 1.1f, Facing.Left, bow);
    }

    void WayHome()
    {
        Mood = Moods.Mist;
        Haze = .2f;
        Backlight(600, 380, 1150, .85f);
        Moon(520, 360, 150);
        Clouds(330, .6f, 6, 9);
        Hill(.46f, "0,760 ~600,750 ~1200,700 ~1550,670 1920,720");
        Fog(620, 880, .7f);
        Put(960, 900, Fence(2000, 150), .2f);
        Hill(.13f, "0,890 1920,890");
        Put(880, 925, StreetLamp(620), .05f);
        Put(560, 930, People.LadyInTheRain, 1.1f);
        Put(740, 928, Cat(), .03f, 1, flip: true);
    }
}
