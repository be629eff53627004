/*
 * Paints the backcloths for the extras, the achievements and the credits, in the same way as those
 * of the episodes: mood and light first, then the things from far to near. Most of the rooms begin
 * with Indoors, which takes over what the open scenes set one by one. Figures and props come from
 * the plays' own sets, enlarged for the small frames. The two scenes for the credits keep their
 * figures at the left, since CreditsRoom writes its names from 1060 on.
 */
using Lantern.Rooms;

namespace Lantern;

// What is played besides. These hang in small frames, so they have few things, and large ones.
sealed partial class EpisodeArtwork
{
    public void Ritual()
    {
        Mood = Ep0Moods.Firelight;
        // Hardly any light from behind: the warm gleam does the work, and it lies over the place
        // of the bonfire.
        Backlight(1000, 900, 1300, .1f);
        Mass(.6f, "130,900 ~220,400 ~540,90 ~1000,10 ~1460,90 ~1780,400 1870,900", low: .92f, Cover.Stone);
        Gleam(1000, 860, 1400, 900, .8f, warm: true);
        // The shadow is cast on the rock, so it comes after the rock and before the floor and the
        // fire.
        Shadow(1150, 900, Ep0People.Shadows(Pose.Reach), 1.15f, 1.25f, depth: .5f);
        Hill(.3f, "0,900 1920,900");
        Put(1560, 1000, Chair(), .02f, 1.8f, flip: true);
        Put(1020, 1020, Ep0Rite.Bonfire(0), .02f, 1.5f);
        Put(440, 1050, Ep0People.Unknown, 1.8f, pose: Pose.Idle with { Holds = Ep0Rite.Torch });
    }

    public void Examination()
    {
        Indoors(Ms1Morgue.Enamel, Cover.Tiles);
        Put(1330, 880, Ms1Morgue.Drawers(), .46f, 1.7f);
        // The beam begins between 720 and 980, and the lamp hangs at 850, in the middle of the
        // two. They have to be moved together.
        Ray("720,350 980,210 1800,1000 700,1000", .5f, .25f);
        Put(850, 280, Ms1Morgue.Lamp(), .02f, 1.4f);
        // The covered one is put into the slab's own cut, so both share one place and one size.
        Put(1190, 1040, Ms1Morgue.Slab().Put(Ms1Morgue.Covered()), .02f, 1.8f);
        Put(380, 1050, Ms1Cast.cooper.Figure, 1.95f, pose: Pose.Reach);
    }

    public void SilentFilm()
    {
        Indoors(Ms2Aberdeem.Nitrate, Cover.Plain, 960);
        Put(960, 1080, Ms2Sets.Showroom(), .06f, 1.4f);
        Put(620, 1030, Ms2Aberdeem.Dead[3] with { Held = Ms2Aberdeem.Cushion }, 1.9f, pose: Pose.Walk(.25f));
        Put(1500, 1030, Ms2Aberdeem.YoungZuduzev, 1.9f, Facing.Left, Pose.Reach);
        // The strips are drawn from their left edge: 1740 + 180 = 1920. They come last, so the
        // film's edge runs over whatever reaches so far.
        Put(0, 1080, FilmEdge(), 0);
        Put(1740, 1080, FilmEdge(), 0);

        // Six holes, 180 apart, fill the height of 1080. The first begins at 45 and the last ends
        // at 45 + 5 * 180 + 90 = 1035, which leaves 45 at both ends.
        static Cut FilmEdge() => new Cut().Box(0, 0, 180, 1080).Pale.Repeat(6, (cut, i) => cut.Box(50, 45 + i * 180, 80, 90, 14));
    }

    public void Conversation()
    {
        Indoors(Moods.Frost, Cover.Plaster);
        Ray("860,280 860,800 1920,900 1920,640", .4f, .2f, warm: true);
        Put(600, 800, Ms3Cell.TicketWindow(), .05f, 1.55f);
        // Stool and sitter need the same place and the same size, 1.7, or he no longer sits on it.
        // The stool comes first, behind him.
        Put(790, 1040, Ms3Cell.Stool(), .04f, 1.7f);
        Put(790, 1040, Ms3Cell.Parnell, 1.7f, Facing.Left, Ms3Cast.AtTheWindow);
        Put(1400, 1050, Ms3Cast.zizevaruv.Figure, 1.75f, Facing.Left, Pose.Talk);
    }

    public void Reading()
    {
        Indoors(Moods.Baize, Cover.Stripes);
        Gleam(1100, 380, 1500, 1000, .8f, warm: true);
        Put(1190, 990, Ms4Parlour.Bier(), .02f, 1.8f);
        Put(470, 1050, Ms4Cast.zavavirKid.Figure, 2.7f, pose: Pose.Reach with { Nod = -14, Holds = Ms4Parlour.ShutBook });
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
        // A copy of the idle pose, shared by the captain and Anna; the other two stand upright.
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
        // Fence, fog and hills run on under the names, but nothing that stands alone is put
        // farther right than the lamp at 880.
        Put(960, 900, Fence(2000, 150), .2f);
        Hill(.13f, "0,890 1920,890");
        Put(880, 925, StreetLamp(620), .05f);
        Put(560, 930, People.LadyInTheRain, 1.1f);
        Put(740, 928, Cat(), .03f, 1, flip: true);
    }
}
