using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The den's back room is the hold of a ship with smoke for a sea; the captain sleeps in the upended bow of his last boat.</summary>
public sealed class ep5_privateRoom : RoomScene
{
    int layers;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Depth(back: 680, far: .8f, near: .95f, vanishing: 1200, tone: .06f);
        PaintHold();
        Walk = "160,724 1500,724 1500,835 160,835";
        Paste(250, 716, Curtained(), .1f, .8f).UsedFrom(250, 740).LeadsTo<ep5_opiumDen>(null, new ep5_privateRoom_door_Component()).StandsOpen();
        var wheel = Stand(660, Ep5Den.LashedWheel());
        Cut[] strains = [.. Enumerable.Range(0, 7).Select(step => Ep5Den.LashedWheel(step))];
        Always(11, wheel.Cue.Looks(time => strains[(int)(6.9f * Easing.Between(time, 3, 6) * (1 - Easing.Between(time, 9, 9.5f)))]));
        wheel.UsedFrom(850, 760).Hotspot("INT_SHIPS_WHEEL");
        Spot("1500,610 1620,610 1620,704 1500,704").UsedFrom(1460, 780).Hotspot("INT_SHIPS_CASK");
        var away = Point(900, 770);
        AddCaptain(away);

        TellOfTheVoyage();
        Runs(
            new ep5_room_privateRoom_Component
            {
                Spawn_Points = Spawns,
                captain_rp = Point(1000, 750),
                wp_captain_end = away,
            },
            new ep5_privateRoom_cts_captain_Component()
        );
    }

    void PaintHold()
    {
        Backlight(900, 400, 1100, .1f);
        Mass(.42f, "100,680 ~130,360 ~360,130 ~950,50 ~1540,130 ~1760,360 1800,680", low: .6f, Cover.Planks);
        Gleam(800, 420, 1200, 700, .55f);
        Shadow(980, 590, Ship(lit: false), .5f, .54f, lean: .1f, depth: .6f);
        Billows(.76f, "110,690 120,560 400,590 700,540 1000,580 1300,520 1780,560 1790,690", low: .6f, puff: 36);
        Billows(.6f, "100,690 110,640 600,620 1000,650 1790,610 1800,690", low: .5f, puff: 26);
        Paving(Ground.Boards, "0,680 1920,680 1920,1080 0,1080", .56f, .24f, turn: 90);
        Paste(950, 700, new Cut().Line(46, "-850,0 ~-820,340 ~-590,570 ~0,650 ~590,570 ~810,340 850,0"), .05f);
        Murk(1000, 480, 1350, .7f);
        Gleam(1280, 730, 760, 180, .7f, warm: true);
        Ray("170,716 330,716 560,880 140,880", .4f, 0, warm: true);
        Outside(Moods.Dust, () => Paste(1300, 704, Ep5Den.BowChair(), .06f, .88f));
        Paste(1490, 110, HangingLantern(120, red: true), .04f, .8f);
        Paste(1560, 704, Cask(70), .08f);
    }

    void AddCaptain(ObjectBuilder away)
    {
        var captain = People.Captain with { Held = new(Ep5Den.Pipe) };
        var asleep = (captain with { Features = captain.Features with { Eyes = Eyes.Shut } }).Draw(
            Pose.Seated with
            {
                Lean = 26,
                Nod = 34,
                NearHand = new(50, -120),
            }
        );
        var (sitting, reeling) = (captain.Draw(Pose.Seated), captain.Draw(Pose.Seated with { Lean = -14, Nod = -14 }));
        var drawing = captain.Draw(Pose.Seated with { Nod = 6, NearHand = new(50, 10) });
        var pointing = captain.Draw(Pose.Seated with { Lean = 8, NearHand = new(110, -24) });
        var talking = captain.Draw(Pose.Seated with { Lean = 12, NearHand = new(70, -48), Mouth = 1 });
        At(1310, 716, asleep, "SCN_CAPTAIN")
            .Flip()
            .Flat()
            .States(("asleep", asleep), ("wakingup", reeling), ("idle", sitting), ("talking", talking))
            .State("wakingup", 1.6f, asleep, reeling, asleep, reeling, reeling)
            .State("dizzy", 1.6f, reeling, sitting, reeling)
            .Loops("smoking", 8, drawing, drawing, sitting, sitting, pointing, pointing, sitting, sitting)
            .Then("idle", "smoking");

        // the salts change the look for the talk
        const string Outline = "1190,400 1400,400 1400,716 1190,716";
        Spot(Outline).UsedFrom(1110, 750).Hotspot("INT_CAPTAIN", new ep5_privateRoom_int_captain_Component()).AcceptsItems("CMB_CAPTAIN");
        // out of the way of his pipe
        Spot(Outline)
            .UsedFrom(1000, 750)
            .Talks(
                "DLG_CAPTAIN",
                "ep5_captain",
                new ep5_privateRoom_actor_captain_Component { wp_captain_end = away, Captain_Text_Color = new(.68f, .84f, 1, 1) }
            )
            .Hidden();
    }

    void TellOfTheVoyage()
    {
        const float Waterline = 1080 - Ep5Voyage.Horizon + 40;
        var first = Slide(1, Ep5Voyage.SettingOut());
        Floats(first, Ep5Voyage.OutwardBound(), time => new(900 + time * 14, Waterline + 4 * MathF.Sin(time * 1.3f)));
        Floats(first, Ep5Voyage.Coast());
        var second = Slide(2, Ep5Voyage.TheSeam());
        Floats(second, Ep5Voyage.FarShip(), time => new(680 + MathF.Min(time * 9, 330), Waterline - 10 + 3 * MathF.Sin(time)));
        Floats(second, Ep5Voyage.LitSea());
        var third = Slide(3, Ep5Voyage.TheNineteen()).Fades("slide3_disappear", 1.5f, 1, 0);
        for (var row = 0; row < 4; row++)
        {
            var beat = .9f + row * .13f;
            Floats(third, Ep5Voyage.Swimmers(row), time => new(960, Waterline - 6 + 9 * MathF.Sin(time * beat * 2)));
            Floats(third, Ep5Voyage.Wave(row));
        }
        Floats(third, Ep5Voyage.TheRope());
    }

    /// <param name="way">By the seconds since its slide has come in.</param>
    void Floats(ObjectBuilder slide, Cut part, Func<float, Vector2>? way = null)
    {
        var floating = way?.Invoke(0) is { } place ? OnSlide(part, "", place.X, place.Y) : OnSlide(part);
        var cue = floating.Cue.SeenWith(slide);
        var start = 0f;
        if (way != null)
            cue.Goes(time => way(time - (start = Cue.Opacity(slide) > 0 ? start : time)));
        AtFirst(9999, cue);
    }

    /// <summary>Clear until it appears, and each over the one before.</summary>
    ObjectBuilder Slide(int number, Cut picture) =>
        OnSlide(picture, $"captain-bg-{number}")
            .NotSaved()
            .Fades($"slide{number}_appear", 3, 0, 1)
            .Fades($"slide{number}_loop", 1, 1, 1)
            .Fades($"slide{number}_default", .1f, 0, 0);

    ObjectBuilder OnSlide(Cut picture, string name = "", float x = 960, float y = 1080)
    {
        var part = Hang(x, y, picture, name).TrueSize().Tone(.04f).OverAll();
        part.Renderer.SortingOrder = layers++;
        return part;
    }
}
