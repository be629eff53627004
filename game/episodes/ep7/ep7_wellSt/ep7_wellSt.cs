namespace Lantern.Rooms;

/// <summary>The village's main street, with its well and ribbons, from the quay to the open country.</summary>
public sealed class ep7_wellSt : VillageRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Moods.Mist, 2600);
        Backlight(1600, 380, 2200);
        Floor(Ground.Cobbles);
        LeftEdge.LeadsTo<ep7_quay>();
        RightEdge.LeadsTo<ep7_map>();
        Stand(560, HouseWall());
        Stand(560, PlankDoor(), "INT_ALLEY_BOLTED").Hotspot();
        Stand(560, PlankDoor(open: true), "DOOR_WELLST_ALLEY").Hidden().LeadsTo<ep7_alley>().StandsOpen();
        Stand(1100, GatePosts());
        Stand(1100, GateWings(), "INT_FAKE_DOOR_GRAVEYARD")
            .AudibleWithin()
            .Hotspot(new ep7_wellSt_door_graveyard_react_Component { LockedSound = "SFX_DOOR_LOCKED", LOCKED_SENTENCE = "GRAVEYARD_LOCKED" });
        var gate = Stand(1100, GateWings(open: true), "DOOR_WELLST_GRAVEYARD").Hidden().NotSaved().LeadsTo<ep7_graveyard>().StandsOpen();
        At(1500, 690, Well()).Hotspot("INT_WELL");
        Stand(1850, Ep7Village.Ribbons()).Hotspot("INT_WELLST_RIBBONS");

        // the area lies before and behind the dragon, and clear of every place of entry
        DragonAt(2100, 720, "GFX_DRAGON_WELLST");
        Area("trg_dragon_ep7_wellSt", 1900, 700, new ep7_wellSt_trigger_Component { MapRP = Point(2480, 760) }).Hidden().NotSaved().TriggeredOnlyBy("Player");
        Runs(
            new ep7_room_wellSt_Component
            {
                SpawnPoints = Spawns,
                flag_1 = SoundSource(700, 300, "flag1"),
                flag_2 = SoundSource(1500, 300, "flag2"),
                flag_3 = SoundSource(1850, 300, "flag3"),
                Alerts_to_enable = [WrongWay(Spot("990,350 1210,350 1210,650 990,650"), "INT_WELLST_WRONG_WAY")],
                Doors_to_disable = [gate],
            }
        );
    }
}
