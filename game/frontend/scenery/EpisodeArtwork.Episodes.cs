/*
 * Paints one backcloth per method, on a stage 1920 wide and 1080 high with y growing downwards. A
 * method returns nothing: it sets the mood and the light of its own instance and then adds
 * drawings to it. MenuRoom hands these drawings on in the same order, so each scene goes from the
 * far things to the near ones, and moving a call changes what hides what. The methods do not call
 * each other, and each is a whole scene for an instance of its own.
 */
namespace Lantern;

// The eight episodes. The first and the seventh also stand behind the main menus: their left half is kept calm for the words.
sealed partial class EpisodeArtwork
{
    public void HouseOnTheHill()
    {
        Mood = Moods.Ember;
        Haze = .16f;
        Backlight(1400, 400, 1050, .92f);
        // Moon, backlight and manor stand nearly on one upright line, at 1390, 1400 and 1380, so
        // that the house is seen against the light. The clouds come after the moon and so pass
        // before it.
        Moon(1390, 370, 205);
        Clouds(300, .7f, 4, 6);
        Hill(.56f, "0,700 ~400,660 ~800,700 ~1200,640 1920,690");
        Put(930, 700, Tree(250, 6, -.3f), .5f);
        Put(1730, 690, Tree(400, 2, .3f), .36f);
        Put(1380, 655, Hilltop.Manor(), .2f, .7f);
        // The manor's foot is at 655, and this crest runs from 655 to 650 below it. Change the one
        // and the house floats or sinks unless the other follows.
        Hill(.36f, "0,830 ~500,800 ~950,745 ~1250,655 ~1560,650 1920,750");
        Put(1160, 250, Crow(fly: true), .2f, .55f);
        Put(1090, 310, Crow(fly: true), .28f, .4f);
        Fog(640, 880, .6f);
        Put(1480, 900, Gate(250, 290), .13f, .8f);
        Put(1830, 900, Fence(480, 170), .13f);
        Put(1130, 900, Fence(480, 150), .2f);
        Hill(.1f, "0,900 ~500,905 ~1000,888 ~1500,890 1920,880");
        Put(300, 930, Tree(900, 3, .1f), .14f);
        Put(1290, 915, Cat(), .02f, 1, flip: true);
        Put(1030, 925, People.Varaza with { Held = Held.Lamp }, .92f);
    }

    public void School()
    {
        Mood = Moods.Mist;
        Haze = .22f;
        Backlight(760, 320, 1250, .92f);
        Moon(620, 250, 110);
        Clouds(260, .74f, 2, 6);
        Hill(.6f, "0,700 ~500,650 ~1200,690 1920,640");
        Put(1130, 780, Church(680), .36f);
        Put(230, 790, Tree(560, 8, .2f), .42f);
        Fog(600, 880, .8f);
        // Wider than the stage, from -40 to 1960, so that neither end is seen.
        Put(960, 880, Fence(2000, 170), .24f);
        Hill(.2f, "0,880 ~900,865 1920,885");
        Put(1450, 960, Tomb(Grave.Angel, 260), .1f, 1.3f);
        Put(330, 980, Tomb(Grave.Cross, 220), .08f, 1.3f);
        Put(1800, 1090, Tree(1000, 5, -.2f), .03f);
        Put(860, 1000, People.Sister, 1.3f, Facing.Left);
        Put(640, 1000, People.Boy, 1.2f);
    }

    public void TownAtNight()
    {
        Mood = Moods.Night;
        Haze = .16f;
        Backlight(960, 420, 1150, .9f);
        Moon(1010, 230, 100);
        // Three ranks of houses, with feet at 860, 900 and 960, grow from .8 to 1.1 as they come
        // nearer. The fog is laid between the first and the second, so it veils only the farthest.
        Put(760, 860, House(240, 380, 4, 2), .56f, .8f);
        Put(1000, 860, House(260, 300, 8, 0, Roof.Stepped), .6f, .8f);
        Put(1220, 860, House(240, 440, 3, 4), .54f, .8f);
        Fog(660, 900, .6f);
        Put(480, 900, House(320, 560, 5, 2), .32f);
        Put(1480, 900, House(320, 600, 7, 9, Roof.Stepped), .3f);
        Hill(.24f, "0,895 1920,895");
        Put(130, 960, House(380, 760, 2, 4), .12f, 1.1f);
        Put(1830, 960, House(380, 720, 9, 16), .12f, 1.1f);
        Put(730, 1000, StreetLamp(620), .05f, 1.15f);
        Put(1080, 1000, People.FortuneTeller, 1.2f, Facing.Left);
    }

    public void Clocks()
    {
        // Indoors takes the mood, and the wall with its cover, in place of the sky and hills of
        // the scenes outside.
        Indoors(Moods.Dust, Cover.Paper);
        Put(960, 700, GothicWindow(300, 600), .3f);
        Put(560, 900, Clock(), .24f, 1.3f);
        Put(1370, 900, Clock(), .24f, 1.5f);
        // The nearer pair of clocks is larger and stands lower than the pair behind, which gives
        // the room its depth.
        Put(260, 960, Clock(), .1f, 1.9f);
        Put(1690, 980, Clock(), .08f, 2.1f);
        Put(900, 1010, People.Varaza, 1.35f, Facing.AwayRight);
    }

    public void Asylum()
    {
        Mood = Moods.Moss;
        Haze = .2f;
        Backlight(960, 300, 1250, .95f);
        Clouds(220, .74f, 7, 6);
        Put(430, 790, Facade(), .52f, .6f);
        Put(1490, 790, Facade(), .52f, .6f);
        // The middle front comes after its two wings, which stand 530 to either side of 960, and
        // so covers their inner ends where they meet.
        Put(960, 800, Facade(), .42f, .8f);
        Fog(620, 900, .8f);
        // The gate reaches from 760 to 1160, and the fences end at 750 and 1170. A wider gate
        // needs fences that stand farther out.
        Put(960, 920, Gate(400, 440), .16f);
        Put(370, 920, Fence(760, 280), .16f);
        Put(1550, 920, Fence(760, 280), .16f);
        Hill(.2f, "0,915 1920,915");
        Put(60, 1090, Tree(1000, 8, .3f), .04f);
        Put(1400, 1020, Wheelchair(), .04f, 1.5f, flip: true);
        Put(620, 1010, People.Patient, 1.2f);
    }

    public void Manor()
    {
        Mood = Moods.Night;
        Haze = .1f;
        Backlight(640, 380, 1250, .92f);
        Moon(640, 360, 150);
        Clouds(330, .66f, 5, 7);
        Sea(690, 1080);
        Put(1460, 520, Ep6Landmarks.Manor(), .14f, .86f);
        // The land begins only at 980, so the sea stays open at the left for the boat. It is drawn
        // after the manor and hides its foot.
        Hill(.16f, "980,1080 1060,860 1150,800 1130,640 1210,520 ~1500,500 1920,530");
        Put(1830, 540, Tree(330, 4, -.5f), .14f);
        Put(560, 860, Boat(), .08f, .9f);
        // Its foot lies below the edge of the picture, and it covers the place where the cliff
        // comes down to the water.
        Put(1020, 1090, Rock(460, 200, 3), .06f);
    }

    public void Lake()
    {
        Mood = Moods.Velvet;
        Haze = .12f;
        Backlight(1280, 400, 1050, .92f);
        Moon(1200, 400, 150);
        Clouds(340, .66f, 9, 7);
        Hill(.54f, "0,600 ~300,560 ~700,620 ~1000,650 1920,660");
        Sea(660, 1080);
        Put(1600, 760, Lighthouse(900), .2f, .6f);
        Hill(.18f, "1330,960 1400,830 1480,760 ~1620,740 1920,790");
        Fog(620, 800, .45f, 3);
        // The fisherman comes before the boat, so that its side hides his legs. The lamp is given
        // to a copy; People.Fisherman stays as he is.
        Put(1130, 778, People.Fisherman with { Held = Held.Lamp }, .5f);
        Put(1150, 785, Boat(), .08f, .8f);
        Hill(.08f, "0,860 ~400,870 ~800,915 ~1300,940 1920,900");
        Put(300, 910, Tree(880, 8, .2f), .12f);
        Put(880, 935, Bush(220, 6), .05f);
        Put(1700, 925, Bush(380, 4), .05f);
    }

    public void LastPerformance()
    {
        Mood = Moods.Dust;
        Backlight(960, 480, 900);
        Put(960, 700, Items.Mask(), .6f, 5.4f);
        Hill(.3f, "0,830 1920,830");
        Put(960, 880, People.Zizuvuraz, 1, Facing.AwayRight);
        // The curtains hang from the two upper corners, one the mirror of the other, and cover the
        // ends of the stage floor. The seats come last, nearest of all, with their feet below the
        // edge.
        Put(0, 0, StageCurtain(560, 900), .1f);
        Put(1920, 0, StageCurtain(560, 900), .1f, flip: true);
        Put(960, 1110, Seats(9, 170, 5), .02f, 1.3f);
    }
}
