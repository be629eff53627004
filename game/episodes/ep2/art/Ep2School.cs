namespace Lantern.Art;

/// <summary>What is left of the school.</summary>
public static class Ep2School
{
    public static Cut Blackboard() =>
        new Cut()
            .Box(-230, 0, 460, 280)
            .Deep.Box(-216, 14, 432, 252)
            .Pale.Repeat(9, (board, row) => board.Pale.Line(2.5f, $"-196,{244 - row * 26} {(row == 8 ? 20 : 190)},{244 - row * 26}"));

    public static Cut Tapestry() =>
        new Cut().Accent.Box(-150, 0, 300, 520).Body.Shape("-100,200 100,200 70,140 -70,140").Box(-44, 200, 88, 60).Box(-165, 514, 330, 14);

    /// <summary>The edges that are still nailed up, and the rest on the floor.</summary>
    public static Cut CutTapestry() =>
        new Cut()
            .Accent.Shape("-150,0 -118,0 -128,240 -110,484 116,490 130,260 118,0 150,0 150,520 -150,520")
            .Shape("130,-10 ~200,50 300,-10")
            .Body.Box(-165, 514, 330, 14);

    /// <summary>Fills the view.</summary>
    public static Cut CrowsEye() => new Cut().Tone(-1).Box(-1100, -620, 2200, 1240).Pale.Oval(0, 0, 330).Tone(-1).Oval(0, 0, 210).Pale.Oval(-70, 80, 34);

    public static Cut Cradle() => new Cut().Line(9, "-100,22 ~0,2 100,22").Shape("-80,24 80,24 92,110 -30,110 ~-50,170 -96,176").Pale.Box(-26, 106, 110, 14, 6);

    /// <summary>Sits up, and faces right.</summary>
    public static Cut Rabbit() =>
        new Cut()
            .Pale.Oval(0, 62, 48, 62)
            .Oval(16, 142, 36, 30)
            .Oval(-4, 208, 10, 48)
            .Oval(20, 212, 10, 50)
            .Oval(-48, 22, 16)
            .Oval(30, 8, 34, 9)
            .Accent.Oval(30, 148, 5);

    /// <summary>Four boys and their master; of the smallest only the boots.</summary>
    public static Cut ClassPhotograph() =>
        new Cut()
            .Pale.Box(-400, 0, 800, 540, 6)
            .Tone(.6f)
            .Box(-374, 26, 748, 488)
            .Put(People.YoungVerare.Draw(Pose.Idle), 0, 60)
            .Put(People.YoungZavavir.Draw(Pose.Talk), -130, 50)
            .Put(People.Boy.Draw(Pose.Idle with { Nod = 20 }), -260, 50)
            .Put(People.YoungVaraza.Draw(Pose.Idle with { Holds = Held.Book }), 130, 50, flip: true)
            .Deep.Box(230, 84, 144, 430)
            .Box(270, 50, 30, 36, 6)
            .Box(308, 50, 30, 36, 6);
}
