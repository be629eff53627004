namespace Lantern.Art;

/// <summary>The shadows of the house and of the sea.</summary>
public static class Ep8Shades
{
    public static Cut OldMan() => People.Zavavir.Draw(Pose.SittingOnFloor with { Lean = 12, Nod = 20 }).Silhouette();

    /// <summary>His head and shoulders in profile, without the jaw; 0,0 is its hinge.</summary>
    public static Cut OldMansHead() =>
        new Cut().Shape(
            "-620,-620 ~-520,-330 ~-300,-210 -170,-110 -290,-90 -220,-20 -360,30 -250,80 -370,190 -230,190 -290,330 -150,280 -140,430 -50,320 30,450 70,320 "
                + "190,390 160,280 ~200,220 222,160 206,134 ~270,70 366,6 ~290,-2 226,-4 240,-44 130,-50 40,-40 ~30,-170 ~90,-300 ~190,-430 230,-620"
        );

    public static Cut OldMansJaw() => new Cut().Shape("-30,20 110,-54 228,-56 222,-90 ~250,-160 290,-330 220,-270 200,-320 150,-240 110,-260 ~30,-160 -50,-80");

    public static Cut Boy(Pose pose) => People.Roro.Draw(pose).Silhouette();

    /// <summary>A boy's head and trunk, on limbs that have gone on growing.</summary>
    public static Cut Spider() =>
        new Cut()
            .Shape("-96,330 ~-70,400 ~0,420 ~60,384 76,336 ~20,316 ~-50,306")
            .Pair(Limb("-10,380", "130,610", "250,330", "330,0"))
            .Pair(Limb("0,360", "230,520", "380,300", "450,20"))
            .Put(Limb("20,340", "60,220", "150,230", "200,110"))
            .Put(Limb("40,340", "170,400", "120,190", "220,0"), flip: true)
            .Shape("-96,334 -110,210 -84,270 -70,170 -50,260 -30,200 -14,280 10,240 20,320")
            .Oval(48, 352, 50, 56)
            .Pale.Repeat(6, (cut, i) => cut.Line(2, (i * 14 - 70, 376 + i * 4), (i * 14 - 66, 360 + i * 4)))
            .Pale.Shape("28,392 64,378 68,352 34,360")
            .Shape("28,314 62,318 68,348 32,346")
            .Body.Oval(108, 322, 42, 46)
            .Shape("62,326 ~74,366 ~112,380 ~150,360 158,330")
            .Shape("144,320 158,302 142,296")
            .Pale.Oval(110, 314, 10, 11)
            .Oval(135, 314, 7, 11)
            .Deep.Oval(113, 311, 4)
            .Oval(137, 311, 3.5f);

    static Cut Finger(int number)
    {
        var line = $"0,42 ~{number * 16 - 20},24 {number * 22 - 26},0";
        return new Cut().Taper(9, 4, line).Pale.Taper(4, 1.5f, line);
    }

    static Cut Limb(string shoulder, string elbow, string secondElbow, string wrist)
    {
        var hand = Outline.Parse(wrist)[0];
        return new Cut()
            .Taper(24, 15, $"{shoulder} {elbow}")
            .Taper(19, 10, $"{elbow} {secondElbow}")
            .Taper(14, 6, $"{secondElbow} {hand.X},{hand.Y + 40}")
            .Repeat(4, (cut, i) => cut.Put(Finger(i), hand.X, hand.Y));
    }
}
