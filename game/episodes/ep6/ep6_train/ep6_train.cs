namespace Lantern.Rooms;

/// <summary>The last carriage, one warm window with two friends in it, crosses a viaduct before a grey sea that does not move.</summary>
public sealed class ep6_train : RoomScene
{
    const float Round = 6;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep6HouseMoods.Salt;
        Depth(back: 660, far: .8f, near: .9f, tone: .06f);
        Glare = .15f;
        Heavens(1600, 520, .4f, .92f);
        Gleam(1600, 440, 900, 700, .7f);
        Paste(1600, 400, new Cut().Tone(1).Oval(0, 0, 64), 1);
        Billows(.6f, "-60,260 ~400,150 ~900,170 ~1300,110 ~1700,170 1980,90 1980,-60 -60,-60", low: .74f, puff: 44);
        Billows(.36f, "-60,150 ~300,90 ~700,100 ~1100,20 1300,-60 -60,-60", low: .5f, puff: 40);
        Sea(540, 860);
        Mass(.52f, "1730,544 1750,500 1722,470 1820,462 1929,480 1929,544");
        Paste(1776, 470, Ep6Landmarks.Manor().Muted(), .46f, .17f);
        Outside(Moods.Dust, Compartment);
        Paste(740, 700, Ep6Voyage.Carriage(), .03f);
        DarkBelow(790, .04f);
        Always(
            Round,
            [.. new[] { 60, 340, 470, 1020, 1150 }.Select(Rolling), .. Enumerable.Range(0, 8).Select(Passing), .. Enumerable.Range(0, 3).Select(Following)]
        );
        Bystander(490, 662, Regulars.Zizuvuraz, Facing.Right, Pose.Seated).Flat().WithoutShadow().Speaks();
        Bystander(990, 662, Regulars.Rizadavu, Facing.Left, Pose.Seated).Flat().WithoutShadow().Speaks();
        Tunnel();
        Runs(new ep6_room_train_Component { BlackMate = BlackSheet("BlackMate").Fades("FadeIn_Train", 2, 1, 0) });
    }

    /// <summary>Before the picture opens, lamp after lamp passes behind the two.</summary>
    void Tunnel()
    {
        const int lamps = 4;
        const float apart = 1.9f;
        var lamp = OverTheDark("GFX_TUNNEL_LAMP", Ep6Voyage.TunnelLamp());
        var carriage = OverTheDark("", Ep6Voyage.CarriageInTheDark(), black: true);
        lamp.State(
            "Passes",
            lamps * apart,
            [lamp.Cue.Seen(0, lamps * apart, .1f).Goes(time => new(time % apart / apart * 3000 - 1000, 400)), carriage.Cue.Seen(0, lamps * apart, .1f)]
        );

        // in the end it goes on along the coast without the viewer
        var windows = OverTheDark("GFX_TRAIN_FAR", Ep6Voyage.LitWindows());
        windows.State(
            "Leaves",
            4,
            [windows.Cue.Seen(0, 4, .8f).Grows(time => .8f / (1 + time * .7f)).Goes(time => new(1420 - 980 * time / (1.6f + time * .5f), 640 - time * 14))]
        );
    }

    void Compartment()
    {
        Mass(.66f, "340,290 1140,290 1140,660 340,660", low: .8f, Cover.Planks);
        Gleam(740, 420, 760, 400, .8f, warm: true);
        Paste(480, 660, Ep6Voyage.Bench(), .12f, .8f);
        Paste(1000, 660, Ep6Voyage.Bench(), .12f, .8f).Flip();
        Paste(740, 380, HangingLantern(40), .1f, .5f);
        Paste(740, 660, Table(130, 130).Put(Basket(), 0, 130, .6f), .2f, .8f);
    }

    Cue Rolling(int x) => Paste(x, 734, Ep6Voyage.Wheel(), .03f).Cue.Turns(time => time / Round * 1440);

    Cue Passing(int post) =>
        Paste(960, 790, new Cut().Box(-7, 0, 14, 56).Oval(0, 62, 11), .03f).Cue.Goes(time => new((post / 8f + time / Round * 2) % 1 * 2000 - 40, 790));

    Cue Following(int gull) =>
        Paste(1500, 300, Ep6Landmarks.Gull().Silhouette(), .16f, .8f - gull * .15f)
            .Cue.Goes(time =>
                new(
                    1470 + gull * 110 + 20 * MathF.Cos(time / Round * MathF.Tau + gull),
                    310 - gull % 2 * 70 + 16 * MathF.Sin(time / Round * MathF.Tau + gull * 2)
                )
            );
}
