namespace Lantern.Art;

/// <summary>Zavavir's life as a shadow play. Each picture is a lit cloth, with its light on the boards before it.</summary>
public static class Ep8Tableaus
{
    static readonly Figure dowager = People.Anna with { Girth = 1.5f, Belly = 24, Flare = 60, Stoop = 14, Neck = 0 };
    static readonly Pose holdingForth = Pose.Talk with { NearHand = new(104, 30) };

    /// <summary>The schoolboy on the platform; over him, the pirates that he has just thought of.</summary>
    public static Cut School() =>
        Cloth("-380,0 -380,400 ~-250,560 0,680 ~250,560 380,400 380,0", 380)
            .Put(Black(Ship(lit: false)), 130, 300, .3f, turn: 6)
            .Put(Black(Waves(900, 60)), 130, 280, .42f)
            .Body.Box(-380, 0, 360, 110)
            .Put(Black(People.Boy.Draw(holdingForth)), -190, 110, 1.15f)
            .Put(Black(Bed(330).Put(People.Boy.Draw(Pose.SittingOnFloor), -70, 90, .7f)), 200, 0, .8f, flip: true);

    public static Cut Society() =>
        Cloth("-470,0 -470,600 ~-235,570 0,600 ~235,570 470,600 470,0", 470)
            .Put(Black(Chandelier(60, lit: false)), -200, 590, .7f)
            .Put(Black(People.Zavavir.Draw(holdingForth)), -330, 0, 1.05f)
            .Put(Black(dowager.Draw(Pose.Idle with { Nod = 36 })), -130, 0, .8f, flip: true)
            .Put(Black(StreetLamp()), 10, 0, .7f)
            .Put(Black(Coach()), 280, 0, .8f)
            .Repeat(3, (cut, i) => cut.Put(Black(Crow()), 215 + i * 60, Coach().Bounds().Bottom * .8f - 6, 1, flip: true))
            .Repeat(3, (cut, i) => cut.Put(Black(FlyingCrow(1)), 140 + i * 110, 420 + i * 47 % 90, 1, flip: true));

    public static Cut Reader() =>
        Cloth("-260,0 ~-380,200 ~-350,480 ~-190,640 ~0,680 ~190,640 ~350,480 ~380,200 260,0", 260)
            .Put(Black(Stool().Put(People.Zavavir.Draw(Pose.Seated with { Lean = 16, Nod = 24 }), 6)), -190, 0, 1.25f)
            .Put(Black(People.Anna.Draw(Pose.Reading)), 170, 0, 1.25f, flip: true)
            .Put(Black(BareLamp(130)), 0, 680);

    public static Cut Upstairs() =>
        Cloth("-400,0 -400,250 130,740 400,740 400,0", 400)
            .Body.Repeat(10, (cut, i) => cut.Box(-300 + i * 70, 0, 400 - (-300 + i * 70), 38 + i * 38))
            .Put(
                Black(People.Zavavir.Draw(Pose.Walk(.25f) with { Lean = 14, Nod = 18, NearHand = new(70, -60) }).Put(Chair(), 120, 150, .7f, -14)),
                90,
                216,
                .85f
            );

    /// <summary>A fallen chair under the roof, and two shoes at the edge of the light.</summary>
    public static Cut Beam() => Cloth("-420,0 -420,170 -130,560 130,560 420,170 420,0", 420).Put(Black(Chair().Fallen()), -90, 0, 1.05f);

    /// <summary>From where they come into the light.</summary>
    public static Cut Shoes() => new Cut().Put(Leg(), -24, turn: -1).Put(Leg(), 24, 2, turn: 3);

    static Cut Leg() => new Cut().Shape("-20,0 20,0 15,-130 9,-132 ~14,-156 ~32,-190 ~22,-200 ~-4,-170 -18,-156 -11,-132 -16,-130");

    static Cut Black(Cut cut) => cut.Silhouette();

    static Cut Cloth(string outline, float half) =>
        new Cut().Tone(.5f).Shape($"{-half},0 {half},0 {half + 60},-110 {-half - 190},-110").Tone(.8f).Shape(outline).Lamp(0, 260, 520, .3f);
}
