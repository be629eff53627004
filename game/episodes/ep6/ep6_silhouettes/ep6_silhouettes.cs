namespace Lantern.Rooms;

/// <summary>A close-up: four paper officers turn on one wire against the red planks, a label under each, and the pull that tries them.</summary>
public sealed class ep6_silhouettes : CloseUp
{
    protected override void Build()
    {
        Mood = Ep6CabinMoods.Study;
        Backlight(1100, 300, 1300, .9f);
        for (var y = 60; y < 1080; y += 120)
            Shadow($"0,{y} 1920,{y} 1920,{y + 5} 0,{y + 5}", .3f);
        Gleam(1000, 300, 1500, 700, .5f, warm: true);
        Mass(.14f, "-9,680 1929,680 1929,1089 -9,1089", low: .04f);
        Hang(900, 1090, Ep6Study.Drift(600, 90, 2)).Size(1.6f).Flip().Tone(0);
        Hang(1000, 1090, Ep6Study.Drift(600, 140, 4)).Size(1.6f).Tone(0);
        Hang(0, 50, new Cut().Line(5, "0,0 1690,0 1720,-30 1720,-560").Ring(1692, -28, 26, 9)).Tone(.03f);
        Officer(1, "MATE");
        Officer(2, "COOK");
        Officer(3, "PILOT");
        Officer(4, "SURGEON");
        var (up, down) = (Ep6Study.Lever(24).Sized(.8f), Ep6Study.Lever(-46).Sized(.8f));
        Hang(1720, 700, up, "GFX_SWITCH")
            .States(("normal", up), ("active", down))
            .Within("1590,330 1850,330 1850,710 1590,710")
            .Hotspot("INT_SWITCH", new ep6_silhouettes_switch_Component());
        WayBack<ep6_closedRoom>();
        Runs(
            new ep6_room_silhouettes_Component
            {
                WinStatePic1 = "SideB",
                WinStatePic2 = "SideA",
                WinStatePic3 = "SideB",
                WinStatePic4 = "SideA",
            }
        );
    }

    static Cut[] Turning(Cut from, Cut to) =>
        [Ep6Study.Turned(from, .7f), Ep6Study.Turned(from, .25f), Ep6Study.Turned(to, .25f), Ep6Study.Turned(to, .7f), to];

    void Officer(int number, string rank)
    {
        var x = 60 + number * 330;
        var (man, bird) = (Ep6Study.Silhouette(number - 1, bird: false), Ep6Study.Silhouette(number - 1, bird: true));
        Shadow(x - 26, 524, man, 1, 1, depth: .4f);
        Hang(x, 740, new Cut().Box(-4, 0, 8, 690).Oval(0, 690, 14)).Tone(.03f);
        Hang(x, 500, man, $"GFX_PICTURE{number}")
            .ShowsOfficer(number, man, bird)
            .State("TurningToA", .4f, Turning(bird, man))
            .State("TurningToB", .4f, Turning(man, bird))
            .State("SideA", .1f, man)
            .State("SideB", .1f, bird);
        Hang(x, 620, Banderole(rank, 40)).Hotspot($"INT_LABEL{number}", new ep6_silhouettes_label_Component { ThinkPhrase = $"LABEL_{rank}" });
        Hang(
                x,
                790,
                new Cut().Put(Carvings.Wreath(8, _ => new Cut().Flame.Box(-4, 0, 8, 48, 4)).Flame.Ring(0, 0, 32, 8).Oval(0, 0, 12), 0, 48),
                $"INT_PICTURE{number}"
            )
            .NotSaved()
            .Hotspot(new ep6_silhouettes_button_Component { VisualObject = $"GFX_PICTURE{number}" });
    }
}
