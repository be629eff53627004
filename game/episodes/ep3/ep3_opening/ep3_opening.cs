using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The opening titles: the man in black climbs through the town and lights its lamps. The last one that he lights is the title.</summary>
public sealed class ep3_opening : TitlesRoom
{
    const int Flights = 5;
    const float Rise = 380;
    const float Sets = 3;
    const float Climb = 7;

    /// <summary>A flight of stairs, and the lamp at its head.</summary>
    const float Leg = 8.6f;
    const float Size = .52f;
    const float Roofs = -1100;

    protected override void Build()
    {
        (Mood, Height, Glare) = (Moods.Afterglow, 3060, 0);
        Town();
        for (var flight = 0; flight < Flights; flight++)
            Stairs(flight);
        Paste(960, 800, new Cut().Box(-980, -300, 1960, 300), .03f);
        for (var landing = 0; landing <= Flights; landing++)
            Lamp(landing);
        Title();
        Lamplighter();

        Hang(960, 1090, new Cut().Tone(-1).Box(-980, 0, 1960, 200)).FixedToCamera().Prop!.Edge = 0;
        Cues.Add(CameraObject.Cue.Goes(Cue.Through((0, 960, 540), (5, 960, 500), (25, 960, -400), (44, 960, -1230), (50, 960, -1380), (58, 960, -1385))));
        Caption("OPENING_1", 8, 17);
        Caption("OPENING_2", 21, 30);
        Caption("OPENING_3", 34, 44);
        Runs(
            new ep3_room_opening_Component
            {
                SkipFT = Hint(),
                SkipText = "OPENING_SKIP",
                OPENING_OBJECT = Sequence(),
            }
        );
    }

    static Vector2 Landing(int number) => new(number % 2 == 0 ? 600 : 1320, 800 - number * Rise);

    static float Lit(int landing) => Sets + landing * Leg - 1;

    /// <summary>Street over street, from the last of the day at the bottom to the night on top.</summary>
    void Town()
    {
        Heavens(960, -900, .24f, .76f, stars: 160);
        Moon(520, -1380, 80);
        for (var street = 0; street < 7; street++)
        {
            var (foot, tone) = (-820 + street * 290, .4f + street * .045f);
            for (var x = 10 + street % 2 * 90; x < 2000; x += 190)
                Paste(x, foot, House(300, 430 + (x + street) % 4 * 60, x + street, 0, (Roof)((x + street) % 3)).Muted(), tone, .62f);
            Fog(foot - 260, foot + 60, .3f + street * .07f, street);
        }
        for (var foot = -420; foot < 1000; foot += 600)
        {
            Paste(250, foot, Tenement(3, foot + 900, 0).Leaning(.03f), .1f, .62f);
            Paste(1670, foot + 120, Tenement(3, foot + 901, 0).Leaning(.03f), .1f, .62f).Flip();
        }
    }

    void Stairs(int flight)
    {
        const int steps = 16;
        var (from, to) = (Landing(flight), Landing(flight + 1));
        var (run, rise) = (MathF.Abs(to.X - from.X) / steps, Rise / steps);
        var stairs = new Cut()
            .Repeat(steps, (cut, i) =>
                cut.Box((i + .5f) * run, i * rise - 14, run + 14, rise + 14).Line(3, (i * run + run, i * rise), (i * run + run, i * rise + 112))
            )
            .Line(6, (run, 112), (steps * run, Rise + 88))
            .Line(22, (10, -16), (steps * run, Rise - 30))
            .Box(steps * run, Rise - 26, 480, 26)
            .Line(12, (steps * run + 40, Rise - 20), (steps * run + 360, Rise - 240));
        Paste(from.X, from.Y, new Cut().Put(stairs, flip: to.X < from.X), .03f);
    }

    void Lamp(int landing)
    {
        var (foot, side) = (Landing(landing), landing % 2 == 0 ? -1 : 1);
        var x = foot.X + side * 90;
        Paste(x, foot.Y, StreetLamp(560).Muted(), .03f, Size);
        Cues.Add(Paste(x, foot.Y, StreetLamp(560).Lamp(0, 520, 620), .03f, Size).Cue.Seen(Lit(landing), fade: .6f));
        for (var window = 0; window < 3 && landing < Flights; window++)
        {
            var pane = new Cut().Flame.Box(-22, 0, 44, 70).Body.Box(-2, 0, 4, 70).Box(-22, 40, 44, 4).Lamp(0, 35, 110, .4f);
            var lit = Paste(960 + side * (770 + window % 2 * 100), foot.Y - 40 - window * 110, pane, .05f);
            Cues.Add(lit.Cue.Seen(Lit(landing) + 1 + window * .9f, fade: .3f));
        }
    }

    /// <summary>On an iron frame over the roofs; it is lit from left to right.</summary>
    void Title()
    {
        const float foot = Roofs - 450;
        Paste(960, foot, new Cut().Line(9, "-980,-26 980,-26").Put(Overthrow(1300, 60), 0, 150, 1), .03f);
        foreach (var (i, (word, x)) in new[] { ("Lantern", 640), ("House", 1400) }.Index())
        {
            var letters = Lettering(word, 160, dark: true);
            Paste(x, foot, letters, .1f);
            var lit = new Cut().Flame.Add(letters.Scraps[0].Path).Lamp(-130, 60, 280, .4f).Lamp(130, 60, 280, .4f);
            Cues.Add(Paste(x, foot, lit, 0).Cue.Seen(Lit(Flights) + 2 + i * 1.6f, fade: 1));
        }
    }

    void Lamplighter()
    {
        var who = People.ManInBlack;
        var (gait, reaches) = (new Gait(who, Size), who.Draw(Pose.Idle with { Nod = -16, NearHand = new(96, 84) }));
        var man = Paste(960, 540, reaches, .02f, Size).Cue;
        Cues.Add(
            man.Goes(time => Vector2.Lerp(Landing(Flight(time)), Landing(Flight(time) + 1), Climbed(time)))
                .Mirrored(time => time < Sets || Flight(time) % 2 == 1)
                .Looks(time => Climbed(time) is > 0 and < 1 ? gait.After(Climbed(time) * 760) : reaches)
        );

        static int Flight(float time) => Math.Clamp((int)((time - Sets) / Leg), 0, Flights - 1);

        static float Climbed(float time) => Math.Clamp((time - Sets - Flight(time) * Leg) / Climb, 0, 1);
    }
}
