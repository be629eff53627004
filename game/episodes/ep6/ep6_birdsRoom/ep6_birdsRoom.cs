namespace Lantern.Rooms;

/// <summary>An aviary behind the library: nine cages, and a bust that looks away from them.</summary>
public sealed class ep6_birdsRoom : ManorRoom
{
    protected override void Build()
    {
        Width = 2700;
        Indoors(Moods.Verdigris, Cover.Trellis, Ground.Tiles);
        // he turns left, to this door, when the bell rings
        Doorway<ep6_library>(170);
        Hang(2450, 330, RoundWindow(), "background_birdsroom").States(("Day", RoundWindow()), ("AfterBirdCTS", RoundWindow()));
        for (var cage = 1; cage <= 9; cage++)
            Birdcage(cage, 220 + cage * 215, cage % 2 == 0 ? 400 : 460);
        var bust = Stand(2450, Pedestal()).Size(1.1f);
        Hang(2450, 450, Bust(), "GFX_BUST").States(("Idle", Bust()), ("Moved", new Cut().Put(Bust(), -14, 0, turn: 12)));
        var use = Over(2450, 615, 150, 330)
            .Hotspot("INT_BUST", new ep6_birdsRoom_bust_Component { LookAt = bust })
            .Highlights(bust)
            .Object.Get<InteractiveObject>()!;
        // only its graph makes it movable, or it could be turned again on every visit
        (use.HasReact, use.AutoChangeToReact) = (false, false);
        At(2300, 660, Coil(), "INT_BUST2").Flat().Hidden().Hotspot();
        Runs(new ep6_room_birdsRoom_Component { SpawnPoints = Spawns });
    }

    /// <summary>The bird, the cage over it, and the hot spots that take turns on them. The seventh begins under the first cloth.</summary>
    void Birdcage(int number, int x, int y)
    {
        var (still, flutter) = (Crow().Sized(.6f), Crow(fly: true).Sized(.5f));
        Hang(x, y - 16, still, $"birdJail{number}").States(("BirdJail", still), ("Stop", still)).Loops("BirdJail", 1.1f, still, flutter, still, still);
        var cage = Hang(x, y, Cage(), $"GFX_JAILBIRD{number}").States(("Uncovered", Cage()), ("Covered", Ep6Manor.CoveredCage()));
        var target = Over(x, y, 130, 170).AcceptsItems($"CMB_JAILBIRD{number}", ("INV_MATCHES", "CAGE_MATCHES"), ("INV_LANTERN", "CAGE_LANTERN"));
        var open = Use($"INT_JAILBIRD{number}");
        Use(
                $"INT_JAILBIRD-COVERED{number}",
                new ep6_birdsRoom_jailbird_react_Component
                {
                    INSPECTABLE_SCENEOBJECT = open,
                    GRAPHIC_TO_UNCOVER = cage,
                    CMB_JAILBIRD = target,
                }
            )
            .Hidden();
        if (number is 6 or 9)
            Use($"INT_JAILBIRD{number}-2").Hidden();
        if (number != 7)
            return;
        open.Hidden();
        Use("INT_FIRST_CLOTH", new ep6_birdsRoom_jaibird9_react_Component { LookAt = cage });

        ObjectBuilder Use(string name, params GraphComponent[] graphs) => Over(x, y, 130, 170).Hotspot(name, graphs).Highlights(cage).TakesTurns();
    }
}
