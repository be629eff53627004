namespace Lantern.Art;

/// <summary>The bier and the book.</summary>
public static class Ms4Parlour
{
    static readonly Figure father = People.Zavavir with { Hair = Hair.Bald, Features = new(Noses.Needle, Jaw.Jowls, Eyes.Shut, Lips.Level, Wrinkled: true) };

    /// <summary>Too high for a child to see more than a nose and two shoes.</summary>
    public static Cut Bier() =>
        new Cut()
            .Put(father.Draw(Pose.Idle with { Fall = 90, NearHand = new(30, -60), FarHand = new(30, -56) }), 200, 226)
            .Body.Shape("-250,170 250,170 262,250 -262,250")
            .Accent.Shape("-270,0 270,0 256,176 -256,176")
            .Shade.Repeat(6, (pall, i) => pall.Taper(2, 10, $"{-200 + i * 80},168 {-210 + i * 84},4"));

    /// <summary>Open at its last page, which has two lines; as wide as half the screen.</summary>
    public static Cut Book() =>
        new Cut()
            .Accent.Box(-470, 0, 940, 600, 14)
            .Pale.Shape("-446,30 ~-200,40 0,20 0,580 ~-200,604 -446,584")
            .Shape("446,30 ~200,40 0,20 0,580 ~200,604 446,584")
            .Shade.Line(5, "0,22 0,578")
            .Repeat(11, (page, i) => page.Line(7, $"-396,{520 - i * 42} -50,{522 - i * 42}"))
            .Line(7, "50,522 396,520")
            .Line(7, "50,480 260,479");
}
