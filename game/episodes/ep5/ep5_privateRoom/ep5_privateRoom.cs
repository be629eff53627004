namespace Lantern.Rooms;

/// <summary>The den's back room, where the captain has slid off a sofa among what is left of his ship.</summary>
public sealed class ep5_privateRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(1200, 400, 1000, .8f);
        Floor();
        Wall(Cover.Planks);
        LeftEdge.LeadsTo<ep5_opiumDen>(null, new ep5_privateRoom_door_Component());
        Hang(640, 380, ShipsWheel()).Hotspot("INT_SHIPS_WHEEL");
        Stand(1280, Sofa(460));
        var away = Point(760, 720);
        AddCaptain(away);

        // each picture is clear until it appears
        Slide(1, new Cut().Put(Ship(), 0, 380));
        Slide(2, new Cut().Put(Ship(lit: false), -400, 380, .5f).Put(StageCurtain(500, 700), 500, 1080));
        Slide(3, new Cut().Put(Ship(lit: false), 0, 380).Put(FlyingCrow(), 500, 900)).Fades("slide3_disappear", 1.5f, 1, 0);
        Runs(
            new ep5_room_privateRoom_Component
            {
                Spawn_Points = Spawns,
                captain_rp = Point(1080, 700),
                wp_captain_end = away,
            },
            new ep5_privateRoom_cts_captain_Component()
        );
    }

    void AddCaptain(ObjectBuilder away)
    {
        var (lying, sitting) = (People.Captain.Draw(Pose.Lying), People.Captain.Draw(Pose.SittingOnFloor));
        var (talking, reeling) = (People.Captain.Draw(Pose.SittingOnFloor with { Nod = -6 }), People.Captain.Draw(Pose.SittingOnFloor with { Lean = -24 }));
        At(1280, 660, lying, "SCN_CAPTAIN")
            .Flat()
            .States(("asleep", lying), ("wakingup", reeling), ("idle", sitting), ("talking", talking))
            .State("dizzy", 1.6f, reeling, sitting, reeling);

        // the salts change the look for the talk
        const string Outline = "1100,420 1480,420 1480,670 1100,670";
        Spot(Outline).UsedFrom(1080, 700).Hotspot("INT_CAPTAIN", new ep5_privateRoom_int_captain_Component()).AcceptsItems("CMB_CAPTAIN");
        Spot(Outline).UsedFrom(1080, 700).Talks("DLG_CAPTAIN", "ep5_captain", new ep5_privateRoom_actor_captain_Component { wp_captain_end = away }).Hidden();
    }

    ObjectBuilder Slide(int number, Cut picture) =>
        Hang(960, 1080, new Cut().Pale.Box(-1400, -100, 2800, 1300).Put(picture).Deep.Box(-1400, -100, 2800, 490), $"captain-bg-{number}")
            .OverAll()
            .NotSaved()
            .Fades($"slide{number}_appear", 3, 0, 1)
            .Fades($"slide{number}_loop", 1, 1, 1)
            .Fades($"slide{number}_default", .1f, 0, 0);
}
