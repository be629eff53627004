using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The attic again. The lantern still burns, and somebody has kept his place by the window.</summary>
public sealed class ep1_atticOutro : ZavavirsAttic
{
    /// <summary>Where the inspector is when they come.</summary>
    const float ReaderX = 960;
    const float ReaderY = 780;

    readonly Flock flock;

    public ep1_atticOutro() => flock = new(this);

    protected override void Build()
    {
        Gable(Moods.Midnight, Lanternlight);
        At(390, 704, Trunk(240, 110)).On(0, Ep1Attic.Candles(burning: false)).Within(CandleChest(390, 704)).Hotspot("INT_ATTIC_CANDLES").UsedFrom(540, 720);
        Spot("500,410 770,410 770,680 500,680").UsedFrom(800, 720).Hotspot("INT_ATTIC_SHADOW");
        Hang(1500, 440, Portrait(130, 4)).UsedFrom(1430, 712).Hotspot("INT_ATTIC_PICTURE", new ep1_atticOutro_react_picture_Component());
        var window = Window(name: "CrowsComingWindow");
        Window(Glass.Broken, "WINDOW_BROKEN").Hidden();
        TieBeam();
        Spot("900,240 1300,240 1330,400 1180,470 1180,620 960,600 850,420").UsedFrom(930, 712).Hotspot("INT_ATTIC_ROAD");
        Spot($"680,100 1430,100 1430,{Perch + 40} 680,{Perch + 40}").UsedFrom(980, 712).Hotspot("INT_ATTIC_CROWS");
        Hang(WindowX, Perch, HangingLantern).Above(UnderLantern);

        // he said that he would be here
        var zavavir = At(1290, 770, UnderSheet(), "gfx_zavavir").Flip();
        zavavir
            // the letters in his lap, too
            .Within("1185,585 1240,585 1240,495 1345,495 1345,770 1180,770")
            .Hotspot(
                "INT_ZAVAVIR",
                new ep1_room_atticOutro_inspect_zavavir_Component(),
                new ep1_atticOutro_react_zavavir_Component
                {
                    PositionFakePlayer1 = Point(ReaderX - 90, ReaderY),
                    PositionFakePlayer2 = Point(ReaderX, ReaderY),
                    PositionFakePlayer3 = Point(ReaderX + 160, ReaderY + 20),
                }
            )
            .UsedFrom(1110, 770);
        var letters = At(1222, 771, new Cut().Put(Items.Letter(), 0, 150, .55f, 12).Put(Items.Letter(), 10, 156, .55f, -6)).Flat();
        During("PickPong", 1, letters.Cue.Vanishes());

        // they have been waiting, too
        Runs(
            new ep1_attic_outro_crows_controller
            {
                crows = [.. new float[] { 730, 830, 1050, 1150, 1380 }.Select(x => Perched(x).Object)],
                crowSprites = [.. Enum.GetValues<Bird>().Select(bird => new Sprite(Crow(bird).Sized(1.25f).Darker(.28f)))],
            }
        );

        // first a few of them, then nothing else
        window.State("WindowBroken", 3.2f, [window.Cue.Looks(Breaking()), .. Shards(), .. Inrush()]);
        Swarm("CrowsEating_1", 560, 220, 2).Sounds("CrowsEating", 0, "FX_CROWS_SWARM");
        Swarm("CrowsEating_2", 480, 520, 2.8f);
        Feathers("CrowsEatingBlood_1", Feather().Sized(1.3f), 16);
        Feathers("CrowsEatingBlood_2", Items.Page(), 2);
        Feeding("Crows_1", 3, crow => (ReaderX - 330 + crow * 250, ReaderY + 44));
        Feeding("Crows_2", 16, crow => (ReaderX - 250 + crow % 8 * 58 + crow / 8 * 24, ReaderY - 30 + crow / 8 * 62 + crow % 3 * 8));
        During("FakePlayer3", 8, [.. Enumerable.Range(0, 12).Select(Passing)]);

        Blackout("blackscreen_ao");
        Title("The End", 590);
        Spawn<ep1_office>(380, 800);
        Runs(new ep1_room_atticOutro_Component { Spawnpoints = Spawns, wp_initial = Point(900, 780) });
    }

    /// <summary>The lantern makes much of the nearest crow.</summary>
    void Lanternlight()
    {
        Gleam(760, 460, 1300, 900, .6f, warm: true);
        Shadow(600, 684, Crow(Bird.Stands), 5, 5.6f, depth: .75f);
    }

    ObjectBuilder Perched(float x)
    {
        var crow = Hang(x, Perch, Crow(Bird.Stands), $"CROW_ATTIC_{x}").Size(1.7f).Tone(.02f);
        return x > WindowX ? crow.Flip() : crow;
    }

    static Func<float, Cut> Breaking()
    {
        var (cracked, broken) = (Ep1Attic.Glazing(Glass.Cracked), Ep1Attic.Glazing(Glass.Broken));
        return time => time < .25f ? cracked : broken;
    }

    IEnumerable<Cue> Shards()
    {
        for (var i = 0; i < 14; i++)
        {
            var (speed, spin) = (new Vector2(flock.Between(-420, 420), flock.Between(-380, 60)), flock.Between(-500, 500));
            yield return Hang(WindowX, WindowY, Shard(flock.Between(30, 70)))
                .Size(.7f)
                .OverPeople()
                .Cue.Seen(.25f, 1.2f, .05f)
                .Goes(time => new Vector2(WindowX, WindowY) + speed * (time - .1f) + new Vector2(0, 520) * time * time)
                .Turns(time => spin * time);
        }
    }

    /// <summary>Through the window, and past whoever watches.</summary>
    IEnumerable<Cue> Inrush()
    {
        for (var i = 0; i < 30; i++)
        {
            var (at, side) = (.25f + i * .085f, i % 2 * 2 - 1);
            var (x, y) = (WindowX + flock.Between(-70, 70), WindowY + flock.Between(-50, 90));
            var rise = flock.Between(-420, 520);
            yield return flock
                .Flies(4.4f, Cue.Through((at, x, y), (at + .6f, x + side * flock.Between(120, 380), y + rise * .3f), (at + 1.3f, x + side * 1300, y + rise)))
                .Seen(at, 3.2f, .1f)
                .Grows(time => .15f + .85f * Easing.Between(time, at, at + 1.4f));
        }
    }

    ObjectBuilder Swarm(string name, float y, float reach, float size)
    {
        return Point(ReaderX, y, name).State("CrowsEating", 12, Enumerable.Range(0, 9).Select(_ => Circling().Seen(0)));

        Cue Circling() => flock.Circles(size, ReaderX, y + flock.Between(-120, 90), reach * flock.Between(.7f, 1.3f), reach / 300 + flock.Between(.6f, 1.2f));
    }

    /// <summary>Nearer and larger than all the others.</summary>
    Cue Passing(int crow) => flock.Circles(3 + crow * .25f, 960, 200 + crow * 62, 1150, 2.4f + crow % 3 * .5f).Seen(0);

    /// <summary>All that is seen to be shed.</summary>
    void Feathers(string name, Cut shed, int count)
    {
        var sinking = Enumerable.Range(0, count).Select(_ => Sinking(flock.Between(400, 1400), flock.Between(0, 700)));
        Point(ReaderX, ReaderY, name).State("CrowsEatingBlood", 12, sinking);

        Cue Sinking(float x, float start) =>
            Hang(x, 400, shed)
                .Tone(.04f)
                .OverPeople()
                .Cue.Seen(0)
                .Goes(time => new(x + 46 * MathF.Sin(time * 2.4f + x), MathF.Min(start - 150 + 90 * time, 860)))
                .Turns(time => 38 * MathF.Sin(time * 2.4f + x));
    }

    void Feeding(string name, int count, Func<int, (float X, float Y)> place)
    {
        var crows = new ObjectBuilder[count];
        for (var i = 0; i < count; i++)
        {
            var (x, y) = place(i);
            crows[i] = Hang(x, y, Crow(Bird.Pecks), $"{name}_{i}").Hidden();
            if (x > ReaderX)
                crows[i].Flip();
        }
        Group(name, crows);
        Always(60, [.. crows.Select(crow => flock.Feeds(crow, flock.Between(2.2f, 2.8f)))]);
    }
}
