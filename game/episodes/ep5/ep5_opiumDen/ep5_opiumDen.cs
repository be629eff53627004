namespace Lantern.Rooms;

/// <summary>The den: bunks and curtains, a wife beside a dead man, and a doorkeeper with a slate.</summary>
public sealed class ep5_opiumDen : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Claret;
        Backlight(960, 380, 1100, .8f);
        Floor();
        Wall(Cover.Planks);
        LeftEdge.Exits<ep5_darkStreet>();
        Hang(1000, 0, HangingLantern(160, red: true));
        Stand(1050, Curtained()).Hotspot("INT_DEN_BUNKS");
        AddCouple();

        // he is spawned, so his hot spots stand where he does
        var post = Point(1420, 680, "SP_DeafMute");
        Spot("1350,280 1490,280 1490,680 1350,680")
            .UsedFrom(1270, 700)
            .Talks("DLG_DEAFMUTE", "ep5_deafmute", new ep5_opiumDen_actor_deafmute_Component())
            .AcceptsItems("CMB_DEAF-MUTE", ("INV_SALTS", "SALTS_WITH_DEAFMUTE"));
        Point(1600, 660, "wp_deafmute_door");
        ServiceDoor<ep5_privateRoom>(1680, Locked("PRIVATEROOM_LOCKED"));
        Runs(new ep5_room_opiumDen_Component { Spawn_Points = Spawns, SP_DeafMute = post }, new ep5_opiumDen_cts_deafmute_opendoor_event_Component());
    }

    void AddCouple()
    {
        At(700, 640, Ep5CityPeople.DeadMan.Draw(Pose.Lying)).Flat().Hotspot("INT_DEAD_MAN").AcceptsItems("CMB_DEAD_MAN", ("INV_SALTS", "SALTS_WITH_DEAD_MAN"));
        var wife = Ep5CityPeople.Wife;
        At(430, 650, wife.Draw(Pose.Kneeling), "DLG_WOMAN")
            .Flat()
            .UsedFrom(320, 700)
            .States(("pleading", wife.Draw(Pose.Kneeling)), ("shocked", wife.Draw(Pose.Praying)), ("calmed", wife.Draw(Pose.SittingOnFloor)))
            .Talks("DLG_WOMAN", "ep5_opiumwife", new ep5_opiumDen_actor_reanimatingWoman_Component());
        Text(480, 320, 36, autohide: true).With(new ep5_opiumDen_opiumwife_ft_Component());
        Point(700, 700).With(new ep5_opiumDen_opiumwife_events_Component { rp_deadman = Point(800, 690), rp_woman_2 = Point(330, 690) });
    }
}
